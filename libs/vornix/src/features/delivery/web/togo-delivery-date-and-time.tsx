import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { useDelivery } from "../view/use-delivery";
import { SelectTogoDeliveryDateAndTime } from "./select-togo-delivery-date-and-time";
import { useAddressFirst } from "./use-address-first";

/** The site's page for choosing the time of a courier's delivery. */
export const TogoDeliveryDateAndTime = observer(function TogoDeliveryDateAndTime({
  loading = false,
}: {
  loading?: boolean;
}) {
  const { deliveryModel, isDeliveryPageLoading } = useDelivery();
  const isKnown = useAddressFirst(deliveryModel.isAddressSelected);
  if (!isKnown || loading || isDeliveryPageLoading) return null;
  return (
    <Box flex={1} variant="togoDeliveryContainer">
      <SelectTogoDeliveryDateAndTime />
    </Box>
  );
});
