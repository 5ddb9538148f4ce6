import { t } from "vornix/foundation/texts";
import { ActionButton } from "./action-button";

export interface OrderButtonSectionProps {
  onPress: () => unknown;
  disabled?: boolean;
  hideCTA?: boolean;
  /** Stands among the other buttons. */
  isInStack?: boolean;
}

/** Begins an order at the restaurant. */
export const OrderButtonSection = ({ hideCTA, isInStack, ...button }: OrderButtonSectionProps) =>
  hideCTA ? null : (
    <ActionButton isWide={!isInStack} trackedAs="order online sidebar cta" {...button}>
      {t("label.restdetails.actionbuttons.orderfromhere", "Order To Go")}
    </ActionButton>
  );
