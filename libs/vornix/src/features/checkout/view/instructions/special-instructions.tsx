import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { FloatingLabelInput } from "vornix/widgets/inputs/floating-label-input";
import { KeyboardDoneBar } from "vornix/widgets/inputs/keyboard-done-bar";
import { QuestionSwitch } from "../question-switch";

const barId = "specialInstruction";

/** The field for special instructions about the whole order. */
export const SpecialInstructions = observer(function SpecialInstructions() {
  const { orderInstructionModel: order } = useCheckout();
  const heading = order.isToGoDeliveryOrder
    ? "Order Special Instructions"
    : "Any Special Instructions?";
  return (
    <VStack space={3}>
      <QuestionSwitch
        isOn={order.showSpecialInstructions}
        onChange={(isOpen) => {
          order.showSpecialInstructions = isOpen;
        }}
        text={heading}
      />
      {order.showSpecialInstructions && (
        <FloatingLabelInput
          accessibilityLabel={heading}
          bg="checkoutCardsBg"
          borderRadius={8}
          borderWidth={1}
          inputAccessoryViewID={barId}
          maxLength={order.special_instruction_maxlength}
          minH="85px"
          multiline
          onChangeText={(text) => {
            order.specialInstructions = text;
          }}
          placeholder={t(
            "text.special-instructions-placeholder",
            "Add any special instructions for this order",
          )}
          scrollEnabled={false}
          showLabel={false}
          value={order.specialInstructions}
        />
      )}
      <KeyboardDoneBar id={barId} />
    </VStack>
  );
});
