import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { QuestionSwitch } from "../question-switch";
import { PickupField } from "./pickup-field";

export const SomeoneElseToggle = observer(function SomeoneElseToggle() {
  const { pickupInfoModel: info } = useCheckout();
  return (
    <QuestionSwitch
      isOn={info.isPickingOrder}
      onChange={(isSomebodyElse) => {
        info.isPickingOrder = isSomebodyElse;
      }}
      text={`Is someone else ${info.isPickupEligible ? "picking up" : "receiving"} the order?`}
    />
  );
});

/** The fields for another person who picks up or receives the order. */
export const PickupPersonFields = observer(function PickupPersonFields() {
  const { pickupInfoModel: info } = useCheckout();
  if (!info.isPickingOrder) return null;
  const name = t("ghosttext.pickup_person_name", "Name of person picking up order");
  return (
    <VStack space={5}>
      <PickupField
        autoCapitalize="words"
        autoComplete="name"
        isRequired
        label={`${name}*`}
        maxLength={32}
        name="pickupPerson"
        onChangeText={(text) => {
          info.pickupPerson = text;
        }}
        textContentType="name"
      />
      {!info.isPickupEligible && (
        <PickupField
          autoComplete="tel"
          keyboardType="phone-pad"
          label="Mobile number of the person"
          maxLength={32}
          name="pickupPersonMobile"
          onChangeText={(text) => {
            info.pickupPersonMobile = text;
          }}
          textContentType="telephoneNumber"
        />
      )}
    </VStack>
  );
});
