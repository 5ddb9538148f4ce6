import {
  AuthenticationType,
  authenticateAsync,
  cancelAuthenticate,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from "expo-local-authentication";
import { Platform } from "react-native";
import { AuthSecurityLevel, AuthType } from "vornix/foundation/auth-types";
import type { BiometricSensor } from "../biometrics";

const types: Record<AuthenticationType, AuthType> = {
  [AuthenticationType.FINGERPRINT]: AuthType.FINGERPRINT,
  [AuthenticationType.FACIAL_RECOGNITION]: AuthType.FACIAL_RECOGNITION,
  [AuthenticationType.IRIS]: AuthType.IRIS,
};

const toLevel = (level: SecurityLevel) => {
  if (level === SecurityLevel.NONE) return AuthSecurityLevel.NONE;
  return level === SecurityLevel.SECRET ? AuthSecurityLevel.SECRET : AuthSecurityLevel.BIOMETRIC;
};

export const biometricSensor: BiometricSensor = {
  hasHardware: hasHardwareAsync,
  isEnrolled: isEnrolledAsync,
  getSupportedTypes: async () =>
    (await supportedAuthenticationTypesAsync()).map((type) => types[type] ?? AuthType.NONE),
  getEnrolledLevel: async () => toLevel(await getEnrolledLevelAsync()),
  async authenticate(promptMessage, cancelLabel) {
    const options = { promptMessage, cancelLabel, disableDeviceFallback: true };
    return (await authenticateAsync(options)).success;
  },
  async cancel() {
    if (Platform.OS === "android") await cancelAuthenticate();
  },
};
