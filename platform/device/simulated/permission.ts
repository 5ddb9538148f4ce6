import type { Permission } from "../permission";
import type { PhoneState } from "./phone-state";
import type { Ask } from "./prompts";

const reasons = {
  camera: "It reads the codes on your check.",
  microphone: "You can call restaurants with it.",
};

export function simulatePermission(
  phone: PhoneState,
  part: keyof typeof reasons,
  ask: Ask,
): Permission {
  const isAllowed = async () => phone[part] === "granted";
  return {
    isAllowed,
    async request() {
      if (phone[part] === "undetermined") {
        const answer = await ask({
          title: `Allow the app to use the ${part}?`,
          message: reasons[part],
          choices: ["Don’t Allow", "Allow"],
        });
        phone[part] = answer === "Allow" ? "granted" : "denied";
      }
      return isAllowed();
    },
  };
}
