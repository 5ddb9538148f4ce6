/** Whether the guest has just added or deleted characters of a text with separators. */
export enum InputAction {
  ADD = 0,
  DELETE = 1,
}
