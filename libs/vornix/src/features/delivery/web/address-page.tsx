import { DeliveryAddress as TogoAddress } from "../view/address/delivery-address";
import { DeliveryAddressSkeleton } from "./delivery-address-skeleton";

interface DeliveryAddressProps {
  /** The page's own store is still to come. */
  loading?: boolean;
}

/** Where the order is to go. */
export const DeliveryAddress = ({ loading = false }: DeliveryAddressProps) =>
  loading ? <DeliveryAddressSkeleton /> : <TogoAddress />;
