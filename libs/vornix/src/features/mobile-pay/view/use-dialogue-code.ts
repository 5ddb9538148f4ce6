import { getDialogueCode } from "vornix/foundation/dialogue-codes";
import { useIsPlatformMobile } from "vornix/widgets/hooks/use-is-platform-mobile";
import { useMobilePay } from "../use-mobile-pay";

/** The code of the last failure as the help desk knows it; empty while there is none. */
export function useDialogueCode(): string {
  const { checkModel, payment } = useMobilePay();
  const isPlatformMobileApp = useIsPlatformMobile();
  const { dialogueCode: errorCodeToAppend } = checkModel;
  if (!errorCodeToAppend) return "";
  return getDialogueCode({ errorCodeToAppend, isPlatformMobileApp, paymentFlow: payment.flow });
}
