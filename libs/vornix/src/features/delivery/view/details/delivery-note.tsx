import { t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";

/** What the brand has to say about its couriers, if anything. */
export const DeliveryNote = () => {
  const title = t("togo-delivery.note.title", "");
  const message = t("togo-delivery.note.message", "");
  return title || message ? (
    <Text color="togoDeliveryTextGrey" fontSize={13}>
      <Text fontWeight={600}>{title}</Text>
      {` ${message}`}
    </Text>
  ) : null;
};
