/** The kinds of biometrics that the platform bridge reports. */
export const AuthType = {
  FINGERPRINT: "FINGERPRINT",
  FACIAL_RECOGNITION: "FACIAL_RECOGNITION",
  IRIS: "IRIS",
  NONE: "NONE",
} as const;
export type AuthType = (typeof AuthType)[keyof typeof AuthType];

export const AuthSecurityLevel = {
  NONE: "NONE",
  SECRET: "SECRET",
  BIOMETRIC: "BIOMETRIC",
} as const;
export type AuthSecurityLevel = (typeof AuthSecurityLevel)[keyof typeof AuthSecurityLevel];
