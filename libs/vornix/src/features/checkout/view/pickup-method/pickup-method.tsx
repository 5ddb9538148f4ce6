import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Select } from "vornix/ui/form/select";
import { TwoRadioButtons } from "vornix/widgets/dates/two-radio-buttons";
import { useIsAppDelivery } from "../../payment/view/use-is-app-delivery";
import { sectionTitle } from "../text-styles";
import { CurbsideVehicleDetails } from "./curbside-vehicle-details";
import { DriverInstructions, SuiteApartmentInput } from "./driver-instructions";
import { PickupMethodTabs } from "./pickup-method-tabs";
import { PickupPersonFields, SomeoneElseToggle } from "./someone-else";

/** The section for the pickup method, or for the instructions of a delivery. */
export const PickupMethod = observer(function PickupMethod() {
  const { pickupInfoModel, timeModel } = useCheckout();
  const { isDeliveryOrder } = timeModel;
  const isAppDelivery = useIsAppDelivery();
  return (
    <VStack px={4} py={5} space={4}>
      {isAppDelivery ? (
        <DropOff />
      ) : (
        <>
          <Text {...sectionTitle}>
            {isDeliveryOrder ? "Delivery Instructions" : "Pickup Method"}
          </Text>
          {!pickupInfoModel.isPickupEligible && <Occasion />}
          <SomeoneElseToggle />
        </>
      )}
      <PickupPersonFields />
      {isDeliveryOrder && <DriverInstructions />}
      {isAppDelivery && <SuiteApartmentInput />}
      {!isDeliveryOrder && (
        <>
          <PickupMethodTabs />
          <CurbsideVehicleDetails />
        </>
      )}
    </VStack>
  );
});

const DropOff = observer(function DropOff() {
  const { orderInstructionModel: order } = useCheckout();
  const choose = (meetsGuest: boolean) => () => {
    order.meetAtDoor = meetsGuest;
  };
  return (
    <>
      <Text {...sectionTitle}>Delivery Options</Text>
      <TwoRadioButtons
        firstName="Meet at my door"
        firstOnPress={choose(true)}
        firstValue={order.meetAtDoor}
        isSecondOnNextLine
        secondName="Leave at my door"
        secondOnPress={choose(false)}
        secondValue={!order.meetAtDoor}
      />
    </>
  );
});

/** The misspelling "Occassion" is intended. */
const noOccasion = "Specify your Occassion (Optional)";

const Occasion = observer(function Occasion() {
  const { orderInstructionModel: order } = useCheckout();
  const occasions = order.occasionInfo ?? [];
  return (
    <Select
      accessibilityLabel={noOccasion}
      onChange={(occasion) => {
        if (occasion) order.occasionSelected = occasion;
      }}
      options={[
        { label: noOccasion, value: "" },
        ...occasions.map(({ deliveryOccasionType: label }) => ({ label, value: label })),
      ]}
      value={order.occasionSelected ?? ""}
    />
  );
});
