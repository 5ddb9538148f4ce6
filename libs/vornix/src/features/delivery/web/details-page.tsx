/*
 * Renders the step after the address: nothing while `loading` is true, then the togo or the
 * catering details.
 */
import { observer } from "mobx-react-lite";
import { DeliveryResturantAndTime as TogoDetails } from "../view/details/delivery-resturant-and-time";
import { useDelivery } from "../view/use-delivery";
import { CateringDetails } from "./catering-details";

interface DeliveryResturantAndTimeProps {
  loading?: boolean;
}

/** The second page of a delivery. */
export const DeliveryResturantAndTime = ({ loading = false }: DeliveryResturantAndTimeProps) =>
  loading ? null : <Details />;

/**
 * `useDelivery` throws without a store, so it is called in this inner component, which isn't
 * rendered while loading.
 */
const Details = observer(() => (useDelivery().isTogo ? <TogoDetails /> : <CateringDetails />));
