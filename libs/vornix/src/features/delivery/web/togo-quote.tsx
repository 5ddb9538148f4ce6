import { observer } from "mobx-react-lite";
import { DeliveryResturantAndTime } from "../view/details/delivery-resturant-and-time";
import { useDelivery } from "../view/use-delivery";
import { useAddressFirst } from "./use-address-first";

/** A courier's offer, or the restaurants where the guest can fetch the order instead. */
export const TogoQuote = observer(function TogoQuote() {
  const { deliveryModel: model } = useDelivery();
  const isKnown = Boolean(model.timeEstimate || model.isUnableDeliveryLocationPage);
  return useAddressFirst(isKnown) ? <DeliveryResturantAndTime /> : null;
});
