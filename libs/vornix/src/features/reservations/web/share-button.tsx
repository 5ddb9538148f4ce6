import { observer } from "mobx-react-lite";
import moment from "moment";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useReservation } from "../use-reservation";

/** Shares the reservation. Hidden if the browser can't share. */
export const ShareButton = observer(function ShareButton() {
  const { reservationModel } = useReservation();
  const isNarrow = useIsNarrow();
  if (!navigator.share) return null;

  async function share() {
    const { noOfGuests, preferredTime, reservationDateinTimestamp, restDetails } = reservationModel;
    const title = restDetails?.restaurantName ?? "";
    const [month, day] = moment(reservationDateinTimestamp).format("MMM D").split(" ");
    const text = t(
      "share.reservation_confirmation.message",
      `Your Reservation at ${title} \non ${month} ${day} at ${preferredTime}, Party Size ${noOfGuests}`,
      [title, month, day, preferredTime, noOfGuests],
    );
    // The promise rejects if the guest closes the browser's share sheet.
    await handle(navigator.share({ title, text, url: location.origin }));
  }
  const label = t("reservation_text_share", "Share");
  return (
    <Pressable
      accessibilityLabel={label}
      alignItems="center"
      borderColor="themeSectionSeparator"
      borderTopWidth={{ base: 0, md: 1 }}
      direction="row"
      justifyContent="center"
      minHeight="44px"
      minWidth="44px"
      onPress={() => void share()}
      role="button"
      space={2}
    >
      <BrandIcon height={20} iconName={isNarrow ? "share" : "share-two"} width={20} />
      {!isNarrow && (
        <Text underline variant="reservationShareIconText">
          {label}
        </Text>
      )}
    </Pressable>
  );
});
