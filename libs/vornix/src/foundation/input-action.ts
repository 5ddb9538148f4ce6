/** Whether the guest has just added or deleted characters. */
export enum InputAction {
  ADD = 0,
  DELETE = 1,
}
