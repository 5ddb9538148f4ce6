import { getDialogueCode } from "vornix/foundation/dialogue-codes";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { useMobilePay } from "../use-mobile-pay";

/** Returns `dialogueCode` as guests see it. Empty if there is none. */
export function useDialogueCode(): string {
  const { checkModel, payment } = useMobilePay();
  const isPlatformMobileApp = useIsPhoneApp();
  const { dialogueCode: errorCodeToAppend } = checkModel;
  if (!errorCodeToAppend) return "";
  return getDialogueCode({ errorCodeToAppend, isPlatformMobileApp, paymentFlow: payment.flow });
}
