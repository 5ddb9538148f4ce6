import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { PickupField } from "./pickup-field";

/** The field for the phone number of a guest who waits in the car. */
export const CurbsidePhone = observer(function CurbsidePhone() {
  const { pickupInfoModel: info } = useCheckout();
  return (
    <VStack space={2}>
      <PickupField
        autoComplete="tel"
        keyboardType="phone-pad"
        label="Mobile Phone*"
        name="curbSideMobile"
        onChangeText={(text) => {
          info.curbSideMobile = text;
        }}
        textContentType="telephoneNumber"
      />
      <Text color="role.muted" fontSize={12} lineHeight={16}>
        {info.isCurbsideNotificationEnabled
          ? t("text.curbside_phone")
          : t("text.curbside_notification_disabled")}
      </Text>
    </VStack>
  );
});
