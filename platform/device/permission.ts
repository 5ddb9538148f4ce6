/** The guest's word on whether the app may use a part of the phone, such as its microphone. */
export interface Permission {
  isAllowed(): Promise<boolean>;
  /** Shows the system's dialog while the guest has not decided. */
  request(): Promise<boolean>;
}
