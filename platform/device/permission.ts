/** Permission to use a part of the phone, such as its microphone. */
export interface Permission {
  isAllowed(): Promise<boolean>;
  /** Shows the system's dialog if the guest hasn't decided yet. */
  request(): Promise<boolean>;
}
