/** Permission to use a part of the phone, such as its microphone. */
export interface Permission {
  isAllowed(): Promise<boolean>;
  /** Shows the system's dialog if needed. */
  request(): Promise<boolean>;
}
