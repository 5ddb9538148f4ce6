import { useStore } from "vornix/core/use-store";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

export interface CartMessageProps {
  restPhoneNumber?: string;
  /** From this amount on, an order is better placed by telephone. */
  togoThresholdAmount?: number;
  isMobileApp?: boolean;
  isCentered?: boolean;
}

/** Asks guests with large orders to call the restaurant. */
export function CartMessage(props: CartMessageProps) {
  const { restPhoneNumber, togoThresholdAmount, isMobileApp = false } = props;
  const isApp = useIsPhoneApp();
  if (!restPhoneNumber || !togoThresholdAmount) return null;
  return (
    <Text
      // A phone's screen reader takes the sentence as a whole; the browser's finds the number in it.
      accessibilityRole={isApp && isMobileApp ? "link" : undefined}
      color={isApp ? "themeGrey" : "cartItemTitle"}
      textAlign={props.isCentered ? "center" : undefined}
      variant="cartMessageText"
    >
      {"For orders totaling "}
      <Text variant="cartTogoThresholdText">{`$${togoThresholdAmount.toLocaleString()}`}</Text>
      {" or higher, please call us and we'll be happy to assist you. Call: "}
      <PhoneText isMobileApp={isMobileApp} phoneNumber={restPhoneNumber} />
    </Text>
  );
}

interface PhoneTextProps {
  phoneNumber: string;
  isMobileApp: boolean;
}

/** The restaurant's number; a phone calls it. */
export function PhoneText({ phoneNumber, isMobileApp }: PhoneTextProps) {
  const { platformUtil } = useStore();
  const call = () => platformUtil.openLink(`tel:${phoneNumber}`);
  return (
    <Text
      color="cartPhoneNumber"
      onPress={isMobileApp ? call : undefined}
      underline={isMobileApp}
      variant="cartPhoneText"
    >
      {formatPhoneNumber(phoneNumber)}
    </Text>
  );
}
