import { observer } from "mobx-react-lite";
import { trackOrder as trackHereOrOnSite } from "vornix/features/orders/tracking/tracking-page";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useMobilePay } from "../../use-mobile-pay";
import type { MobilePayMoves } from "../moves";

/** Opens the tracking of a to-go order, if its restaurant offers tracking. */
export const TrackYourOrder = observer(function TrackYourOrder({
  trackOrder,
}: Pick<MobilePayMoves, "trackOrder">) {
  const store = useMobilePay();
  const { payment, restaurantDetails, checkModel, rootStore } = store;
  const isOrder = payment.flow === PaymentFlow.MPAY_OPCIO;
  if (!isOrder || !restaurantDetails?.features?.orderTrackingEnabled) return null;
  const label = t("button.ot_paynow.trackyourorder", "Track Your Order");
  const token = checkModel.order?.paymentCode ?? "";
  return (
    <Pressable
      _pressed={{ opacity: 0.8 }}
      alignItems="center"
      bg="secondary.300"
      height="60px"
      justifyContent="center"
      mb={6}
      mx={4}
      onPress={() => {
        store.dispatchMobilePayCTAClick(label);
        trackHereOrOnSite(rootStore.platformUtil, token, () => trackOrder(token));
      }}
      radiusValue={8}
      variant="borderRadiusValue"
    >
      <Text color="mobilePayBgColor" fontSize={20}>
        {label}
      </Text>
    </Pressable>
  );
});
