/*
 * Shows at most one of two notes under the free times, as flags in the reservation model decide.
 * The note on additional seating comes first and hides the other one, which says that a single
 * kind of seating is available. With neither, nothing is drawn.
 */
import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useReservation } from "../../use-reservation";

/** A note on the seating at the free times. */
export const SeatingNote = observer(function SeatingNote() {
  const { reservationModel: model } = useReservation();
  if (model.showAdditionalSeatingMsg) {
    return (
      <HStack alignItems="center" justifyContent="center" px={4} py={1} space={2}>
        <BrandIcon alt="" height={16} iconName="seating-option" width={16} />
        <Text {...note}>
          {t(
            "reserve_text_table.addtional.seating.available",
            "Additional seating options available",
          )}
        </Text>
      </HStack>
    );
  }
  if (!model.isSeatingTypeOnlyStandard || !model.showDefaultSeatingOptionsMessage) return null;
  // Takes the name from the first seating type of the first free time, and "STANDARD" if there are
  // no times or no types.
  const seating = model.restAvailableSlotsResp?.[0]?.seatingTypes?.[0] || "STANDARD";
  const description = t("reservation_text_seating.available.desc", "");
  // The description is a second line that is drawn only if its text isn't empty.
  return (
    <VStack px={4} py={1}>
      <Text {...note}>
        {t("reservation_text_only", "Only")} <Text fontWeight={700}>{seating}</Text>{" "}
        {t("reservation_text_seating.available", "seating available for the time")}
      </Text>
      {description ? <Text {...note}>{description}</Text> : null}
    </VStack>
  );
});

const note = { color: "role.muted", fontSize: 12, lineHeight: 18, textAlign: "center" } as const;
