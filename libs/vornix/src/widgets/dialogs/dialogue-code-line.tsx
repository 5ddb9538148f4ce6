import { useStore } from "vornix/core/use-store";
import { getDialogueCode } from "vornix/foundation/dialogue-codes";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";

export function DialogueCodeLine({ code }: { code: string | null }) {
  const isPlatformMobileApp = useIsPhoneApp();
  const paymentFlow = useStore().payment?.flow;
  if (!code) return null;
  return (
    <Text color="themeGrey" fontSize={11} mt={2} textAlign="right">
      {getDialogueCode({ errorCodeToAppend: code, isPlatformMobileApp, paymentFlow })}
    </Text>
  );
}
