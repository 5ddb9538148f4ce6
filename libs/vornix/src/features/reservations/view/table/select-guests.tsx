/*
 * Offers the party sizes in two layouts, a row and a list, that share one hook for the sizes and
 * the choice. The limits come from the app's attributes, and the chosen size is kept in the model
 * as a string. An ordinary size starts a new search for free times, while the last one, marked
 * with "+", leads to the note about calling the restaurant.
 */
import { observer } from "mobx-react-lite";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ItemList } from "vornix/ui/overlay/item-list";
import { ReservationSelectedCTA } from "../../form/form-parts";
import { useReservation } from "../../use-reservation";
import { SidewaysRow } from "./sideways-row";

const { AVAILBALE_SLOTS, GUESTS, MAX_GUESTS } = ReservationSelectedCTA;

/** Returns sizes such as "2" and "3". The last one, such as "11+", is for parties that must call. */
export function partySizes(smallest = 2, largest = 10): string[] {
  // Both ends are included: 2 to 10 gives 9 sizes, hence the + 1.
  const sizes = Array.from({ length: largest - smallest + 1 }, (_, index) => smallest + index);
  return [...sizes.map(String), `${largest + 1}+`];
}

/** Returns the index at which the row starts, near the chosen size. */
export function startOf(sizes: string[], chosen: string): number {
  // The "+" size is the last item, and Number("11+") would be NaN, so it is handled before the
  // arithmetic.
  if (chosen.includes("+")) return sizes.length - 1;
  // With sizes from 2, a chosen "6" gives index 3, which is "5", so the size before the chosen one
  // is visible too. Up to "4", and with nothing chosen, the row starts at its beginning.
  return Number(chosen) > 4 ? Number(chosen) - 3 : 0;
}

function usePartySizes() {
  const reservation = useReservation();
  const { reservationModel: model, appAttributes } = reservation;
  const { reservationMinGuest, reservationMaxGuest } = appAttributes ?? {};
  // Default parameters apply only to undefined, so || undefined turns a limit of null or 0 into
  // the default as well.
  const sizes = partySizes(reservationMinGuest || undefined, reservationMaxGuest || undefined);
  function choose(size: string) {
    // Stored before the search starts, because the search gets no arguments and the size has to be
    // in the model by then.
    model.noOfGuests = size;
    if (size.includes("+")) {
      // No search is made for a party of this size; the box shows the note instead.
      model.currentSelectedCTA = MAX_GUESTS;
    } else {
      inBackground(reservation.getRestaurantAvailableSlots());
      model.currentSelectedCTA = AVAILBALE_SLOTS;
    }
  }
  return { sizes, choose, chosen: model.noOfGuests };
}

/**
 * A function, so the text is looked up when needed and not once when the module loads.
 */
export const guestsTitle = () =>
  t("reservation_text_select.number.guests", "Select Number of Guests");

/** The party sizes in a row, for the app and for narrow windows of the site. */
export const SelectGuests = observer(function SelectGuests() {
  const { sizes, choose, chosen } = usePartySizes();
  const title = guestsTitle();
  // Set when the guest confirms a preferred time without a party size. It turns the title to the
  // error color.
  const isMissing = useReservation().reservationModel.errObj?.errKey === GUESTS;
  return (
    <VStack space={2}>
      <Text
        px={4}
        role="heading"
        variant="reservationSelectGuestText"
        {...(isMissing && { color: "reservationInputErrorColor" })}
      >
        {title}
      </Text>
      <SidewaysRow
        accessibilityLabel={title}
        draw={(size) => (
          <Size isChosen={size === chosen} onPress={() => choose(size)} size={size} />
        )}
        items={sizes}
        nameOf={(size) => size}
        showsStart
        startAt={startOf(sizes, chosen)}
      />
    </VStack>
  );
});

interface SizeProps {
  size: string;
  isChosen: boolean;
  onPress: () => void;
}

const Size = ({ size, isChosen, onPress }: SizeProps) => (
  <Pressable
    _pressed={{ opacity: 0.7 }}
    accessibilityLabel={`${size} ${size === "1" ? "guest" : "guests"}`}
    aria-checked={isChosen}
    bg={isChosen ? "reservationNoOfGuestsSelectedBg" : "reservationNoOfGuestsNotSelectedBg"}
    onPress={onPress}
    role="radio"
    variant="reservationSelectGuestBtn"
  >
    <Text color={isChosen ? "white" : "black"} fontSize={16}>
      {size}
    </Text>
  </Pressable>
);

const pointedAt = { bg: "gray.100" } as const;

/** The party sizes in a list, for wide windows of the site. */
export const GuestsList = observer(function GuestsList() {
  const { sizes, choose, chosen } = usePartySizes();
  return (
    <ItemList itemRole="radio" role="radiogroup" takesFocus>
      {sizes.map((size) => (
        <Pressable
          key={size}
          _focusVisible={pointedAt}
          _hover={pointedAt}
          _pressed={pointedAt}
          aria-checked={size === chosen}
          justifyContent="center"
          minH="44px"
          onPress={() => choose(size)}
          px={4}
          role="radio"
        >
          <Text color="role.text" fontWeight={size === chosen ? 600 : 400}>
            {size === "1" ? "1 Guest" : `${size} Guests`}
          </Text>
        </Pressable>
      ))}
    </ItemList>
  );
});
