import { t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";

/** The note in the services' texts, if there is one. */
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
