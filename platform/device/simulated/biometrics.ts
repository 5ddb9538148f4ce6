import { AuthSecurityLevel, AuthType } from "vornix/foundation/auth-types";
import type { BiometricSensor } from "../biometrics";
import type { PhoneState } from "./phone-state";
import type { Ask } from "./prompts";

export function simulateBiometrics(phone: PhoneState, ask: Ask): BiometricSensor {
  const hasHardware = async () => phone.biometricType !== AuthType.NONE;
  const isEnrolled = async () => (await hasHardware()) && phone.areBiometricsEnrolled;
  return {
    hasHardware,
    isEnrolled,
    getSupportedTypes: async () => [phone.biometricType],
    getEnrolledLevel: async () =>
      (await isEnrolled()) ? AuthSecurityLevel.BIOMETRIC : AuthSecurityLevel.NONE,
    async authenticate(message, cancelLabel) {
      const isFace = phone.biometricType === AuthType.FACIAL_RECOGNITION;
      const title = isFace ? "Face ID" : "Fingerprint";
      const choices = [cancelLabel, "Not recognised", "Recognised"];
      return (await ask({ title, message, choices })) === "Recognised";
    },
    cancel: async () => {},
  };
}
