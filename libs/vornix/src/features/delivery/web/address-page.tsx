import { observer } from "mobx-react-lite";
import { DeliveryAddress as TogoAddress } from "../view/address/delivery-address";
import { useDelivery } from "../view/use-delivery";
import { CateringAddress } from "./catering-address";
import { DeliveryAddressSkeleton } from "./delivery-address-skeleton";

interface DeliveryAddressProps {
  /** The page's own store is still to come. */
  loading?: boolean;
}

/** Where the order is to go. */
export const DeliveryAddress = ({ loading = false }: DeliveryAddressProps) =>
  loading ? <DeliveryAddressSkeleton /> : <Address />;

const Address = observer(() => (useDelivery().isTogo ? <TogoAddress /> : <CateringAddress />));
