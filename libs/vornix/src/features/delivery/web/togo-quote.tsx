import { observer } from "mobx-react-lite";
import { DeliveryResturantAndTime } from "../view/details/delivery-resturant-and-time";
import { useDelivery } from "../view/use-delivery";
import { useAddressFirst } from "./use-address-first";

/** Shows the courier's quote, or restaurants for pickup if the order can't be delivered. */
export const TogoQuote = observer(function TogoQuote() {
  const { deliveryModel: model } = useDelivery();
  const isKnown = Boolean(model.timeEstimate || model.isUnableDeliveryLocationPage);
  return useAddressFirst(isKnown) ? <DeliveryResturantAndTime /> : null;
});
