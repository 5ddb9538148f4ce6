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

/** Asks guests with large orders to call the restaurant; on a phone, a press does. */
export function CartMessage(props: CartMessageProps) {
  const { restPhoneNumber, togoThresholdAmount, isMobileApp = false } = props;
  const { platformUtil } = useStore();
  const isApp = useIsPhoneApp();
  if (!restPhoneNumber || !togoThresholdAmount) return null;
  const call = () => platformUtil.openLink(`tel:${restPhoneNumber}`);
  return (
    <Text
      // A phone's screen reader takes the sentence as a whole; the browser's finds the number in it.
      accessibilityRole={isApp && isMobileApp ? "link" : undefined}
      color={isApp ? "themeGrey" : "cartItemTitle"}
      onPress={isMobileApp ? call : undefined}
      textAlign={props.isCentered ? "center" : undefined}
      variant="cartMessageText"
    >
      {"For orders totaling "}
      <Text variant="cartTogoThresholdText">{`$${togoThresholdAmount.toLocaleString()}`}</Text>
      {" or higher, please call us and we'll be happy to assist you. Call: "}
      <Text color="cartPhoneNumber" underline={isMobileApp} variant="cartPhoneText">
        {formatPhoneNumber(restPhoneNumber)}
      </Text>
    </Text>
  );
}
