import type { AuthSecurityLevel, AuthType } from "vornix/foundation/auth-types";

export interface BiometricSensor {
  hasHardware(): Promise<boolean>;
  isEnrolled(): Promise<boolean>;
  getSupportedTypes(): Promise<AuthType[]>;
  getEnrolledLevel(): Promise<AuthSecurityLevel>;
  /** Resolves to true if the guest was recognised. The phone's passcode isn't accepted instead. */
  authenticate(message: string, cancelLabel: string): Promise<boolean>;
  /** Closes the prompt; only Android can. */
  cancel(): Promise<void>;
}
