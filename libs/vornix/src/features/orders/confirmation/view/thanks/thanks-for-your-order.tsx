import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { SpecialInstructions } from "vornix/features/cart/view/order-summary/special-instructions";
import { trackOrder } from "vornix/features/orders/tracking/tracking-page";
import { BrandRules } from "vornix/foundation/brand-rules";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import type { InstructionLine } from "../../instruction-lines";
import { CardLayout } from "../card-layout";
import { Greeting } from "./greeting";
import { OrderInShort } from "./order-in-short";
import { TrackOrderCTA } from "./track-order-cta";

export interface ThanksForYourOrderProps {
  customerName?: string;
  customerEmail?: string;
  orderNumber?: string;
  /** The formatted total. */
  orderAmount: string;
  orderType?: number;
  noOfItems: number;
  /** Opens the order's details. */
  modalOpen: () => void;
  currentConceptCode?: string;
  /** The guest's instructions, not the ordered dishes. */
  items: InstructionLine[];
}

/** The first card of the confirmation page. */
export const ThanksForYourOrder = observer(function ThanksForYourOrder(
  props: ThanksForYourOrderProps,
) {
  const { orderType, items, currentConceptCode } = props;
  const isNarrow = useIsNarrow();
  const isShort = useIsPhoneApp() || isNarrow;
  const trackButton = useTrackButton();
  const hasLine = new BrandRules(currentConceptCode).separateOrderInstructions();
  return (
    <CardLayout mt={16}>
      <Greeting {...props}>{!isNarrow && trackButton}</Greeting>
      {isShort && <OrderInShort {...props}>{isNarrow && trackButton}</OrderInShort>}
      {isNarrow && hasLine && items.length > 0 && <Divider bg="orderConfirmationDivider" />}
      {isShort && items.map((item) => <SpecialInstructions key={item.title} {...item} />)}
      {orderType === ORDER_TYPES.CATERING_DELIVERY && (
        <VStack p={4} pt={2} space={4}>
          <Divider bg="orderConfirmationDivider" />
          <Text variant="confirmationCardChargeInfo">{t("orderconf-cardchargeinfo-lbl")}</Text>
        </VStack>
      )}
    </CardLayout>
  );
});

/** Returns null if the order can't be tracked. Call it from an observer. */
function useTrackButton() {
  const { orderConfirmation, platformUtil } = useStore();
  const { posCheckReference: token, isOrderTrackingEnabled } =
    orderConfirmation?.orderConfirmationModel ?? {};
  if (!isOrderTrackingEnabled) return null;
  const trackHere = () => platformUtil.navigateToRoute("/OrderTracking");
  return (
    <TrackOrderCTA
      handleTrackOrder={() => trackOrder(platformUtil, token, trackHere)}
      posCheckReference={token}
    />
  );
}
