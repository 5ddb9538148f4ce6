import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { FloatingLabelInput } from "vornix/widgets/inputs/floating-label-input";
import { KeyboardDoneBar } from "vornix/widgets/inputs/keyboard-done-bar";
import { question } from "../text-styles";

const title = "Driver Instructions";
const barId = "driverInstructions";

export const DriverInstructions = observer(function DriverInstructions() {
  const { orderInstructionModel: order, pickupInfoModel: info } = useCheckout();
  const isToGo = order.isToGoDeliveryOrder;
  const maxLength = info.driver_instruction_max_length;
  const value = (isToGo ? order.driverInstructions : info.deliveryDriverInfo) ?? "";
  const type = (text: string) => {
    if (isToGo) order.driverInstructions = text;
    else info.deliveryDriverInfo = text;
  };
  return (
    <VStack space={2}>
      <Text {...question}>{title}</Text>
      <FloatingLabelInput
        accessibilityLabel={title}
        bg="checkoutCardsBg"
        borderRadius={8}
        borderWidth={1}
        inputAccessoryViewID={barId}
        maxLength={maxLength}
        minH="85px"
        multiline
        onChangeText={type}
        placeholder={t(
          "placeholder.driver_instructions",
          "Type special instructions for the delivery driver (Ring doorbell, side entrance, etc.)",
        )}
        showLabel={false}
        value={value}
      />
      {value !== "" && (
        <Text color="role.muted" fontSize={12} textAlign="right">
          {`${value.length} of ${maxLength} characters`}
        </Text>
      )}
      <KeyboardDoneBar id={barId} />
    </VStack>
  );
});

const suite = "Add Suite/Apartment #";

/** The field for the suite. A change invalidates the delivery's quote. */
export const SuiteApartmentInput = observer(function SuiteApartmentInput() {
  const { locationModel } = useCheckout();
  return (
    <FloatingLabelInput
      accessibilityLabel={suite}
      bg="checkoutCardsBg"
      borderRadius={8}
      borderWidth={1}
      maxLength={25}
      onChangeText={(address2) => {
        locationModel.deliveryAddress = { ...locationModel.deliveryAddress, address2 };
      }}
      placeholder={suite}
      returnKeyType="done"
      showLabel={false}
      value={locationModel.deliveryAddress?.address2 ?? ""}
    />
  );
});
