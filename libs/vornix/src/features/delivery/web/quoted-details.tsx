/*
 * Sums up where a delivery goes and which restaurant it comes from, for both togo and catering.
 * The catering and the togo time pages share it, and `isTogo` selects the analytics name and
 * whether the restaurant can be changed. The link for that just sets a flag in the delivery model;
 * `ChooseAnotherRestaurantModal`, rendered by the page, reacts to it.
 */
import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { AddressCard } from "../view/details/address-card";
import { DeliveryCard } from "../view/details/delivery-card";
import { DeliveryNote } from "../view/details/delivery-note";
import { useDelivery } from "../view/use-delivery";

/** The address and the restaurant of a delivery. */
export const QuotedDetails = observer(function QuotedDetails() {
  const { deliveryModel: model, isTogo } = useDelivery();
  // The link needs a real alternative: with one restaurant in the list it is left out, with two it
  // appears. Togo orders don't get it at all.
  const canChange = !isTogo && model.deliveryRestaurantsAvailable.length > 1;
  // These names match the ones the pages use for their buttons. A togo order gives the edit link
  // the label "togo delivery quote|delivery address edit cta".
  const flow = isTogo ? "togo delivery quote" : "catering delivery date time";
  const change = () => {
    model.isSelectRestaurantPopupOpen = true;
  };
  return (
    <>
      <Text color="role.heading" isTogo role="heading" variant="deliveryDetailsTitle">
        Delivery Details
      </Text>
      {model.isNonResidentalDeliveryAddressSelected && (
        <Text color="secondary.200">
          {t("text.complimentry.message", "Catering setup included for non-residential orders.")}
        </Text>
      )}
      <AddressCard editLabel={`${flow}|delivery address edit cta`} />
      <DeliveryCard
        heading="Delivery From"
        link={
          canChange && (
            <Pressable
              accessibilityLabel="Change the delivering restaurant"
              onPress={change}
              {...extraTouchArea(12)}
            >
              <Text variant="deliveryDetailsEditAddress">Change</Text>
            </Pressable>
          )
        }
      >
        <Text variant="deliveryAddressText">
          {`${model.brandCodeInfo?.conceptCodeDesc}, ${model.togoDeliveryRestaurantName}\n${model.togoDeliveryRestaurantAddress}`}
        </Text>
      </DeliveryCard>
      <DeliveryNote />
    </>
  );
});
