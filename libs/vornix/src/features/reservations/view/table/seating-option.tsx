/*
 * Lets the guest pick one of the seating options of the chosen time, as a group of radio buttons.
 * The parent passes the options, while the choice and its error live in the reservation model.
 * Picking an option stores it and removes the error that asked for it, so the message goes away at
 * once.
 */
import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Stack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { ReservationBoxRefs, ReservationSelectedCTA } from "../../form/form-parts";
import { seatingName } from "../../form/seating";
import { useReservation } from "../../use-reservation";
import { usePlace } from "../use-place";

const { SEATING_OPTION } = ReservationSelectedCTA;

/** The choice of a seating option at the chosen time. */
export const SeatingOption = observer(function SeatingOption({ options }: { options: string[] }) {
  const { reservationModel: model } = useReservation();
  const isNarrow = useIsNarrow();
  const place = usePlace(
    "reservationSeatingOption",
    ReservationBoxRefs.RESERVATION_SEATING_OPTION_REF,
  );
  // The model holds one error for the whole form, tagged with the part it belongs to. An error of
  // another part isn't shown here.
  const error = model.errObj?.errKey === SEATING_OPTION ? model.errObj.errMsg : undefined;
  function choose(option: string) {
    model.selectedSeatingOption = option;
    // Clears the error only if it is this part's own; an error such as the one for a missing party
    // size must stay.
    if (error) model.errObj = null;
  }
  return (
    <VStack {...place}>
      <Text px={4} py={1} role="heading" variant="reservationsSelectFromAvailableSlotsTitle">
        {t("reservation_text_seating.options", "Seating Options")}
      </Text>
      {error ? (
        <Text
          accessibilityLiveRegion="polite"
          color="reservationInputErrorColor"
          fontSize={12}
          px={4}
        >
          {error}
        </Text>
      ) : null}
      <Stack direction={isNarrow ? "column" : "row"} role="radiogroup">
        {options.map((option) => {
          // The raw option is compared and stored. seatingName only makes the label, so changing a
          // label doesn't affect the choice.
          const isChosen = option === model.selectedSeatingOption;
          // The option is also the key, so the options must not repeat. In narrow windows they
          // stand in a column, and only there the chosen one gets a background.
          return (
            <Pressable
              _pressed={{ opacity: 0.6 }}
              alignItems="center"
              aria-checked={isChosen}
              bg={isChosen && isNarrow ? "reservationSelectedSeatingOption" : undefined}
              direction="row"
              gap={3}
              key={option}
              minH="44px"
              onPress={() => choose(option)}
              px={4}
              role="radio"
            >
              <BrandIcon
                alt=""
                height={20}
                iconName={isChosen ? "seating-radio-on" : "seating-radio-off"}
                width={20}
              />
              <Text color="role.text" fontSize={14}>
                {seatingName(option)}
              </Text>
            </Pressable>
          );
        })}
      </Stack>
    </VStack>
  );
});
