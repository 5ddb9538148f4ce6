import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Switch } from "vornix/ui/form/switch";
import { question } from "../text-styles";
import { PickupField } from "./pickup-field";

export const SomeoneElseToggle = observer(function SomeoneElseToggle() {
  const { pickupInfoModel: info } = useCheckout();
  const words = `Is someone else ${info.isPickupEligible ? "picking up" : "receiving"} the order?`;
  return (
    <HStack alignItems="center" justifyContent="space-between" minH="44px" space={3}>
      <Text {...question}>{words}</Text>
      <Switch
        accessibilityLabel={words}
        isChecked={info.isPickingOrder}
        onChange={(isSomebodyElse) => {
          info.isPickingOrder = isSomebodyElse;
        }}
        onTrackColor="checkoutRadioBtnColor"
        size="sm"
      />
    </HStack>
  );
});

/** Who that is. */
export const PickupPersonFields = observer(function PickupPersonFields() {
  const { pickupInfoModel: info, timeModel } = useCheckout();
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
      {timeModel.isDeliveryOrder && (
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
