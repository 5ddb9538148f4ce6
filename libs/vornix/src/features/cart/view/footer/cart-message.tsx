import { useStore } from "vornix/core/use-store";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

export interface CartMessageProps {
  restPhoneNumber?: string;
  /** Guests should order by phone if their order reaches this amount. */
  togoThresholdAmount?: number;
  isMobileApp?: boolean;
  isCentered?: boolean;
}

/**
 * Asks guests with large orders to call the restaurant. With `isMobileApp`, pressing the text
 * starts the call.
 */
export function CartMessage(props: CartMessageProps) {
  const { restPhoneNumber, togoThresholdAmount, isMobileApp = false } = props;
  const { platformUtil } = useStore();
  const isApp = useIsPhoneApp();
  if (!restPhoneNumber || !togoThresholdAmount) return null;
  const call = () => platformUtil.openLink(`tel:${restPhoneNumber}`);
  return (
    <Text
      // The app's screen readers read the text as one element, so all of it has to be the link.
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
