import { observer } from "mobx-react-lite";
import moment from "moment";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ShowPhoneNo } from "../contact/show-phone-no";
import { Condiments } from "../instructions/condiments";
import { IncludeBread } from "../instructions/include-bread";
import { SilverWare } from "../instructions/silver-ware";
import { SpecialInstructions } from "../instructions/special-instructions";
import { sectionTitle } from "../text-styles";
import { CateringDeliveryDetails, TogoDeliveryDetails } from "./delivery-details";
import { PickupTime } from "./pickup-time";
import { type OnPage, Restaurant } from "./restaurant";

/** The place and time of the pickup or delivery, and the instructions for the restaurant. */
export const PickupDetails = observer<OnPage>(function PickupDetails() {
  const { orderInstructionModel, timeModel } = useCheckout();
  const { isDeliveryOrder } = timeModel;
  const isToGoDelivery = orderInstructionModel.isToGoDeliveryOrder;
  useQuoteReport();
  return (
    <VStack px={4} py={5} space={4}>
      <Text {...sectionTitle}>{isDeliveryOrder ? "Delivery Details" : "Pickup Details"}</Text>
      {isToGoDelivery && <TogoDeliveryDetails />}
      {isDeliveryOrder && !isToGoDelivery && <CateringDeliveryDetails />}
      {!isDeliveryOrder && (
        <HStack space={2}>
          <Restaurant />
          <PickupTime />
        </HStack>
      )}
      <IncludeBread />
      <SilverWare />
      <Condiments />
      {orderInstructionModel.displaySpecialInstructions && (
        <>
          <Divider bg="themeSectionSeparator" />
          <SpecialInstructions />
        </>
      )}
      {isToGoDelivery && (
        <VStack space={2}>
          <ShowPhoneNo />
          <Text color="role.muted" fontSize={12} lineHeight={16}>
            {t(
              "togo.deliveryCheckout.phoneInstructions",
              "Receive an SMS to track your order and provide delivery instructions.",
            )}
          </Text>
        </VStack>
      )}
    </VStack>
  );
});

/** On mount, reports the estimated delivery time to analytics. */
function useQuoteReport() {
  const { analyticsModel } = useStore().user;
  const { orderInstructionModel, locationModel } = useCheckout();
  useEffect(() => {
    const { timeEstimate, togoDeliveryQuote } = orderInstructionModel;
    if (!timeEstimate) return;
    analyticsModel.dispatchTogoDeliveryQuoteShown({
      quoteId: togoDeliveryQuote?.quoteId,
      timeEstimate,
      deliveryDate: moment().format("MM-DD-YYYY"),
      address: locationModel.deliveryAddress,
    });
  }, [analyticsModel, locationModel, orderInstructionModel]);
}
