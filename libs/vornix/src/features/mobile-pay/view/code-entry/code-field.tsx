import { observer } from "mobx-react-lite";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { Text } from "vornix/ui/elements/text";
import {
  FloatingLabelInput,
  type FloatingLabelInputProps,
} from "vornix/widgets/inputs/floating-label-input";
import { clearSession } from "../../clear-session";
import type { MobilePay } from "../../mobile-pay";
import { useMobilePay } from "../../use-mobile-pay";
import { useDialogueCode } from "../use-dialogue-code";

/** Looks up the check of the typed code. First deletes stored data as `clearSession()` does. */
export async function submitCode(store: MobilePay) {
  await ignoreFailure(clearSession(store.rootStore.platformUtil));
  await store.loadCheck();
  store.dispatchMobilePayScan("manual");
}

/** The field for the code that is printed on the check. */
export const CodeField = observer(function CodeField(look: FloatingLabelInputProps) {
  const store = useMobilePay();
  const { checkModel } = store;
  return (
    <FloatingLabelInput
      borderWidth={0}
      enterKeyHint="done"
      fontSize={16}
      height="56px"
      isRequired
      keyboardType="number-pad"
      label="Payment Code*"
      maxLength={15}
      onChangeText={(typed) => {
        checkModel.paymentCode = typed;
      }}
      onFocus={() => {
        checkModel.errorMessage = null;
      }}
      onSubmitEditing={() => void submitCode(store)}
      placeholder="Enter the Payment Code*"
      px={0}
      returnKeyType="done"
      value={checkModel.paymentCode}
      variant="unstyled"
      {...look}
    />
  );
});

/** The error of the last code. */
export const CodeError = observer(function CodeError() {
  const { errorMessage } = useMobilePay().checkModel;
  const dialogueCode = useDialogueCode();
  if (!errorMessage) return null;
  return (
    <Text
      accessibilityLiveRegion="polite"
      color="themeErrorTextColor"
      fontSize={13}
      lineHeight={18}
    >
      {`${errorMessage} Error Code - ${dialogueCode}`}
    </Text>
  );
});
