import { t } from "vornix/foundation/texts";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { ActionButton } from "./action-button";

interface OrderButtonSectionProps {
  onPress: () => unknown;
  disabled?: boolean;
  hideCTA?: boolean;
  /** Stands among the other buttons. */
  isInStack?: boolean;
}

/** Begins an order at the restaurant. */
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
