import { observer } from "mobx-react-lite";
import { DeliveryResturantAndTime as TogoDetails } from "../view/details/delivery-resturant-and-time";
import { useDelivery } from "../view/use-delivery";
import { CateringDetails } from "./catering-details";

interface DeliveryResturantAndTimeProps {
  /** True while the page's store loads. */
  loading?: boolean;
}

/** The second page of a delivery: the restaurant and the time. */
export const DeliveryResturantAndTime = ({ loading = false }: DeliveryResturantAndTimeProps) =>
  loading ? null : <Details />;

const Details = observer(() => (useDelivery().isTogo ? <TogoDetails /> : <CateringDetails />));
