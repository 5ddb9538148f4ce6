/*
 * Chooses what the address step renders: a skeleton while `loading` is true, and otherwise the
 * togo or the catering form, by the store's `isTogo` flag.
 */
import { observer } from "mobx-react-lite";
import { DeliveryAddress as TogoAddress } from "../view/address/delivery-address";
import { useDelivery } from "../view/use-delivery";
import { CateringAddress } from "./catering-address";
import { DeliveryAddressSkeleton } from "./delivery-address-skeleton";

interface DeliveryAddressProps {
  loading?: boolean;
}

/** The page for entering the delivery address. */
export const DeliveryAddress = ({ loading = false }: DeliveryAddressProps) =>
  loading ? <DeliveryAddressSkeleton /> : <Address />;

/**
 * The store is read here, below the loading check, because `useDelivery` throws when there is no
 * delivery store.
 */
const Address = observer(() => (useDelivery().isTogo ? <TogoAddress /> : <CateringAddress />));
