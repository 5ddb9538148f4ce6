/*
 * Renders the page on which a guest sees the courier's quote and either accepts it or changes to
 * pickup. After mounting, it asks the delivery store to dispatch the quote, and first starts
 * loading restaurants if none is set. The child components read the results from the same store.
 * The pair of buttons is built once and placed by screen width: inside the scrolled column on wide
 * screens, below the scroll container on narrow ones.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Stack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { DeliveryActionButtons } from "../delivery-action-buttons";
import { ScrollContainerWithTexture } from "../scroll-container-with-texture";
import { useDelivery } from "../use-delivery";
import { usePageReport } from "../use-page-report";
import { AddressCard } from "./address-card";
import { DeliveryCard } from "./delivery-card";
import { DeliveryNote } from "./delivery-note";
import { TogoDeliveryShowQuote } from "./togo-delivery-show-quote";

/**
 * Prefix for the analytics labels of this page, whose parts are joined with `|`.
 */
const label = "togo delivery quote";

/** Shows the courier's quote, with a button to accept it. */
export const SelectDeliveryDateAndTime = observer(function SelectDeliveryDateAndTime() {
  const delivery = useDelivery();
  const { deliveryModel, isDeliveryLoading } = delivery;
  const { isEditDelivery } = useStore().user.analyticsModel;
  const isNarrow = useIsNarrow();
  const isPhoneApp = useIsPhoneApp();
  // Both actions share the store's one loading flag, so this remembers which button was pressed
  // last. While loading is on, false marks the continue button as busy and true marks the pickup
  // button. It starts as false, so loading before any press shows on the continue button.
  const [isLeaving, setLeaving] = useState(false);

  usePageReport("delivery togo-delivery-show-quote", label);
  useEffect(() => {
    // This call isn't awaited, so the quote is dispatched in the same run of the effect, without
    // waiting for the restaurants.
    if (!delivery.deliveryModel.deliveryFrom) void delivery.getDeliveryRestaurants();
    delivery.dispatchTogoDeliveryQuote();
  }, [delivery]);

  // The fallback keeps the word "undefined" out of the pickup label while there's no estimate.
  const time = deliveryModel.timeEstimate?.message ?? "";
  const buttons = (
    <DeliveryActionButtons
      dataLinkLabels={{
        continueLabel: `${label}|${isEditDelivery ? "edit updated continue cta" : "continue cta"}`,
        pickupLabel: `${label}|${time}|pickup instead cta`,
      }}
      isLoading={isDeliveryLoading && !isLeaving}
      isOrderPickupLoading={isDeliveryLoading && isLeaving}
      onCancelBtnPress={() => {
        // Set along with the call, so that the busy state appears on the pickup button and not on
        // the continue button.
        setLeaving(true);
        void delivery.deliveryToPickupSwitch(deliveryModel.previousRestaurantNumber);
      }}
      onContinueBtnPress={() => {
        // Undoes an earlier press of pickup, which would otherwise keep the busy state on the
        // wrong button.
        setLeaving(false);
        void delivery.confirmTogoDelivery();
      }}
      showPickupButtonForApp={isNarrow && isPhoneApp}
    />
  );
  return (
    <Box flex={1}>
      <ScrollContainerWithTexture showBackgroundWhite>
        <Stack direction={{ base: "column", md: "row" }} flex={1}>
          <TogoDeliveryShowQuote />
          <VStack bg="backgroundWhite" flex={1} p={4} pt={6} space={3}>
            <Text color="role.heading" isTogo role="heading" variant="deliveryDetailsTitle">
              {"Delivery Details"}
            </Text>
            <AddressCard editLabel={`${label}|delivery address edit cta`} />
            <DeliveryCard heading="Delivery From">
              <Text variant="deliveryAddressText">
                {`${deliveryModel.brandCodeInfo?.conceptCodeDesc}, ${deliveryModel.togoDeliveryRestaurantName}\n${deliveryModel.togoDeliveryRestaurantAddress}`}
              </Text>
            </DeliveryCard>
            <DeliveryNote />
            {!isNarrow && buttons}
          </VStack>
        </Stack>
      </ScrollContainerWithTexture>
      {isNarrow && buttons}
    </Box>
  );
});
