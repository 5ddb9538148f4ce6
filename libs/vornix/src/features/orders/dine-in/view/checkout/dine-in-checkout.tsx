import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { Platform, useWindowDimensions } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useOwnOrder } from "vornix/features/checkout/view/page/use-own-order";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { KeyboardAvoidingView } from "vornix/ui/elements/keyboard-avoiding-view";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Spinner } from "vornix/ui/elements/spinner";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { Map as StaticMap } from "vornix/widgets/media/map";
import { useMapSettings } from "vornix/widgets/media/use-map-settings";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { loadCheckout } from "../../open-checkout";
import { DateAndLocation } from "../date-and-location";
import { useDineInOrder } from "../use-dine-in-order";
import { CartDetails } from "./cart-details";
import { DineInOrderNote } from "./dine-in-order-note";
import { OrderSummaryDetails } from "./order-summary-details";
import { UserContactDetails } from "./user-contact-details";

/** The checkout of a dine-in order placed ahead. The guest pays at the restaurant. */
export const DineInCheckout = observer(function DineInCheckout() {
  const root = useStore();
  const [isOpen, setIsOpen] = useState(false);
  const own = useOwnOrder({
    order() {
      const { cartOrder, dineInOrderModel: model } = root.dineInOrder ?? {};
      return model?.isCheckoutPageLoading || model?.isOrderSubmitting ? null : cartOrder;
    },
    reload: async () => root.dineInOrder && loadCheckout(root.dineInOrder),
  });
  useEffect(() => {
    root.user.analyticsModel.dispatchPageViewEvent("DIPO Checkout");
    async function open() {
      await root.initComponent("DineInOrder");
      own.note();
      const loading = root.dineInOrder?.initDineInCheckout();
      setIsOpen(true);
      await loading;
    }
    inBackground(open());
  }, [root, own]);
  return (
    <Box bg="dineInPageBackground" flex={1}>
      {isOpen && root.dineInOrder ? <Page /> : <LoadingSpinner />}
    </Box>
  );
});

const Page = observer(function Page() {
  const { cartOrder, dineInOrderModel } = useDineInOrder();
  const isNarrow = useIsNarrow();
  const { bottom } = useInsets();
  // If the cart can't be loaded, the store shows a dialog that closes the checkout.
  if (dineInOrderModel.isCheckoutPageLoading || !cartOrder) return <LoadingSpinner />;
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === "ios" ? "padding" : undefined}
      flex={1}
      keyboardVerticalOffset={100}
    >
      <ScrollView
        contentContainerStyle={{ paddingBottom: bottom }}
        flex={1}
        keyboardShouldPersistTaps="handled"
      >
        <Box alignSelf="center" width={isNarrow ? "100%" : "70%"}>
          <RestaurantMap />
          <Box bg="role.card" mt="-16px" overflow="hidden" roundedTop={16}>
            <DateAndLocation />
            <OrderSummaryDetails />
            <DineInOrderNote isMobile={isNarrow} />
            <UserContactDetails />
            <SubmitBar />
          </Box>
        </Box>
      </ScrollView>
      <CartDetails />
    </KeyboardAvoidingView>
  );
});

const RestaurantMap = observer(function RestaurantMap() {
  const { lat, lng } = useDineInOrder().locationModel.location;
  const isNarrow = useIsNarrow();
  const settings = useMapSettings();
  const { width } = useWindowDimensions();
  return (
    <Box bg="role.section" height="160px">
      {lat && lng ? (
        <StaticMap
          {...settings}
          height={160}
          latitude={Number(lat)}
          longitude={Number(lng)}
          width={Math.min(width, 1280)}
          zoom={isNarrow ? 13 : 13.5}
        />
      ) : null}
    </Box>
  );
});

const SubmitBar = observer(function SubmitBar() {
  const store = useDineInOrder();
  const { isOrderSubmitting } = store.dineInOrderModel;
  return (
    <Box borderColor="themeSectionSeparator" borderTopWidth={1} p={4}>
      <TrackComp dataLinkInfo="order submit">
        <Button
          accessibilityLabel="SUBMIT ORDER"
          isDisabled={!store.contactInfoModel.isContactInfoValid}
          minHeight="52px"
          onPress={() => inBackground(store.submitOrder())}
          _text={{ fontSize: 18 }}
        >
          {isOrderSubmitting ? <Spinner color="white" /> : "SUBMIT ORDER"}
        </Button>
      </TrackComp>
    </Box>
  );
});
