import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { useDelivery } from "../use-delivery";
import { BaseErrorDialogue } from "./base-error-dialogue";
import { unableToDeliver } from "./checkout-refusals";

const name = "togo delivery unavailable modal";

/** No restaurant delivers to the address. */
export const UnableToDeliverModal = observer(function UnableToDeliverModal() {
  const delivery = useDelivery();
  const { deliveryModel } = delivery;
  const close = () => {
    deliveryModel.isUnableDeliveryModelOpen = false;
  };
  return (
    <BaseErrorDialogue
      {...unableToDeliver()}
      isOpen={deliveryModel.isUnableDeliveryModelOpen}
      labels={{ close: `${name} | close icon`, primary: `${name}|switch to pickup cta` }}
      onClose={close}
      primaryCTA={{
        label: t("togo.deliveryUnavailableModal.pickupText", "Switch to pickup"),
        onClick() {
          close();
          void delivery.deliveryToPickupSwitch(deliveryModel.previousRestaurantNumber);
        },
      }}
    />
  );
});
