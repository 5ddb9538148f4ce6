import { observer } from "mobx-react-lite";
import { DeliveryResturantAndTime as TogoDetails } from "../view/details/delivery-resturant-and-time";
import { useDelivery } from "../view/use-delivery";
import { CateringDetails } from "./catering-details";

interface DeliveryResturantAndTimeProps {
  /** The page's own store is still to come. */
  loading?: boolean;
}

/** Who brings the order and when. */
export const DeliveryResturantAndTime = ({ loading = false }: DeliveryResturantAndTimeProps) =>
  loading ? null : <Details />;

const Details = observer(() => (useDelivery().isTogo ? <TogoDetails /> : <CateringDetails />));
