import { t } from "vornix/foundation/texts";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { ActionButton } from "./action-button";

interface OrderButtonSectionProps {
  onPress: () => unknown;
  disabled?: boolean;
  hideCTA?: boolean;
  /** True among the page's other buttons, false in the bar below the page. */
  isInStack?: boolean;
}

/** The button that starts a to-go order. */
export function OrderButtonSection({ hideCTA, isInStack, ...button }: OrderButtonSectionProps) {
  const isPhoneApp = useIsPhoneApp();
  if (hideCTA) return null;
  return (
    <ActionButton
      isWide={!isInStack || !isPhoneApp}
      trackedAs="order online sidebar cta"
      {...button}
    >
      {t("label.restdetails.actionbuttons.orderfromhere", "Order To Go")}
    </ActionButton>
  );
}
