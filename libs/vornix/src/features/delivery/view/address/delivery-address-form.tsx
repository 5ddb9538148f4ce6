import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { VStack } from "vornix/ui/elements/stack";
import { InputWithPlaceholder } from "vornix/widgets/inputs/input-with-placeholder";
import { useDelivery } from "../use-delivery";
import { RequiredNote } from "./address-heads";

/** The fields below the address field. */
export const DeliveryAddressForm = observer(function DeliveryAddressForm({
  formType,
  borderRadius = 7,
  children,
}: {
  formType: string;
  borderRadius?: number;
  /** More fields below the suite. */
  children?: ReactNode;
}) {
  const { userProfileModel } = useStore().user;
  const delivery = useDelivery();
  const { deliveryModel } = delivery;
  return (
    <VStack space={3}>
      <InputWithPlaceholder
        autoComplete="off"
        bg="white"
        borderRadius={borderRadius}
        maxLength={25}
        onChangeText={(suite) => {
          deliveryModel.suiteOrApartmentNumber = suite;
          // Discards the suite that was typed at the checkout.
          userProfileModel.setSuiteSynced("false");
          delivery.dispatchDeliveryFormStartEvent(formType);
        }}
        placeholder="Suite / Apartment #"
        value={deliveryModel.suiteOrApartmentNumber}
      />
      {children}
      <RequiredNote />
    </VStack>
  );
});
