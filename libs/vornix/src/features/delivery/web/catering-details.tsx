/*
 * Guards and renders the catering date and time page. The outer component waits for an address,
 * starts the loading, and then shows a spinner, a refusal or the details. The details combine the
 * quoted address and restaurant, the date fields and the buttons. The restaurant modal is mounted
 * here too and opens through a flag in the delivery model, which `QuotedDetails` sets.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { DeliveryActionButtons } from "../view/delivery-action-buttons";
import { LocationNotAvailable } from "../view/details/location-not-available";
import { ScrollContainerWithTexture } from "../view/scroll-container-with-texture";
import { useDelivery } from "../view/use-delivery";
import { usePageReport } from "../view/use-page-report";
import { CateringDateAndTime } from "./catering-date-and-time";
import { ChooseAnotherRestaurantModal } from "./choose-another-restaurant-modal";
import { orderPickupInstead } from "./order-pickup-instead";
import { QuotedDetails } from "./quoted-details";
import { useAddressFirst } from "./use-address-first";

/** The second page of catering: the restaurant, the date and the time. */
export const CateringDetails = observer(function CateringDetails() {
  const delivery = useDelivery();
  const { deliveryModel, isDeliveryPageLoading } = delivery;
  // Until this is true, the page renders nothing and loads nothing.
  const isAddressKnown = useAddressFirst(deliveryModel.isAddressSelected);
  // The load starts when the address becomes known, which may be after the first render. Ordinary
  // renders don't repeat it, because the effect depends on just the store and this flag.
  useEffect(() => {
    if (isAddressKnown) inBackground(delivery.loadDeliveryDateAndTimePage());
  }, [delivery, isAddressKnown]);
  // The early returns must stay below the hooks, since React needs the same hooks to run on every
  // render.
  if (!isAddressKnown) return null;
  if (isDeliveryPageLoading) return <LoadingSpinner />;
  // Either flag is enough to replace the whole page, including its buttons.
  const isRefused = deliveryModel.isUnableDeliveryLocationPage || deliveryModel.donotDeliver;
  return isRefused ? <LocationNotAvailable /> : <Details />;
});

const label = "catering delivery date time";
const notice = "Must order online by 5 PM for next day delivery.";

/**
 * This is a component of its own so that the page view is reported when the details appear, and
 * not for the spinner or a refusal. If `isDeliveryPageLoading` turns true again, this unmounts,
 * and its next mount reports once more.
 */
const Details = observer(function Details() {
  const delivery = useDelivery();
  const { isEditDelivery } = useStore().user.analyticsModel;
  const isNarrow = useIsNarrow();
  usePageReport("delivery restaurant-date-and-time", label);
  // The buttons are built once and placed by window width: at the end of the scrolled column in
  // wide windows, and below the scroll area in narrow ones, where they stay in view.
  const buttons = (
    <DeliveryActionButtons
      dataLinkLabels={{
        continueLabel: `${label}|${isEditDelivery ? "edit updated continue cta" : "continue cta"}`,
        pickupLabel: `${label}|pickup instead cta`,
      }}
      isLoading={delivery.isDeliveryLoading}
      isOrderPickupLoading={delivery.isDeliverySwitchLoading}
      onCancelBtnPress={() => orderPickupInstead(delivery)}
      onContinueBtnPress={() => void delivery.setDeliveryTime()}
    />
  );
  return (
    <Box flex={1}>
      <ScrollContainerWithTexture>
        <ChooseAnotherRestaurantModal />
        <VStack alignSelf="center" maxWidth="800px" p={4} pt={6} space={4} width="100%">
          <QuotedDetails />
          <Text color="role.heading" role="heading" variant="deliveryDetailsTitle">
            Delivery Date and Time
          </Text>
          <Text color="secondary.200">{notice}</Text>
          <CateringDateAndTime />
          <Text fontSize={13}>
            {`Note : Delivery times are continuously updated based on restaurant availability. If a specific date or time shows as unavailable for delivery, that time slot is full. ${notice}`}
          </Text>
          {!isNarrow && buttons}
        </VStack>
      </ScrollContainerWithTexture>
      {isNarrow && buttons}
    </Box>
  );
});
