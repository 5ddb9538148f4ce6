import type { AuthSecurityLevel, AuthType } from "vornix/foundation/auth-types";

export interface BiometricSensor {
  hasHardware(): Promise<boolean>;
  isEnrolled(): Promise<boolean>;
  getSupportedTypes(): Promise<AuthType[]>;
  getEnrolledLevel(): Promise<AuthSecurityLevel>;
  /** Whether the guest passed. There is no way round by the phone's passcode. */
  authenticate(message: string, cancelLabel: string): Promise<boolean>;
  /** Only Android's prompt can be taken back. */
  cancel(): Promise<void>;
}
