/*
 * Shows the restaurant's phone number and a link for private dining requests in place of the free
 * times. The number comes from the reservation model, and the size limit from the app's
 * attributes. On the site the private dining link goes to a route, while in the app it opens a
 * URL.
 */
import { observer } from "mobx-react-lite";
import ApiServices from "vornix/api/api-services";
import { publicLinks } from "vornix/api/public-links";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";
import { useReservation } from "../../use-reservation";

/** Asks parties that are too large for the form to call the restaurant. */
export const CallTheRestaurant = observer(function CallTheRestaurant() {
  const { platformUtil } = useStore();
  const { isApp, reservationModel: model, appAttributes } = useReservation();
  // A limit that is missing or 0 becomes 10, the same default as in partySizes, so "11+" in the
  // list goes with "more than 10 guests" here.
  const largest = appAttributes?.reservationMaxGuest || 10;
  const phone = model.getRestContactInfo();

  function requestPrivateDining() {
    const page = publicLinks.privateDining;
    if (!isApp) return platformUtil.navigateToRoute("/private-dining/home");
    // An absolute address is used as it is. Another one gets the API's default prefix in front, or
    // nothing if no prefix is set.
    const site = page.startsWith("http") ? "" : (ApiServices.Config.getDefaultAPIPrefix() ?? "");
    if (page) platformUtil.goToURL(site + page);
  }
  return (
    <Text color="role.muted" fontSize={14} lineHeight={22} px={6} textAlign="center">
      {t(
        "reservation_text_max.guests.call.rest",
        `For more than ${largest} guests, please call the restaurant at`,
        [largest],
      )}{" "}
      {phone ? (
        <Text {...link} onPress={() => void platformUtil.openLink(`tel:${phone}`)}>
          {phone}
        </Text>
      ) : null}{" "}
      {t("reservation_text_check.availability", "to check the availability.")}{" "}
      {t(
        "reservation_text_before_click_here",
        "Allow us to make your next celebration truly memorable.",
      )}{" "}
      <Text {...link} onPress={requestPrivateDining}>
        {t("reservation_text_click_here", "Click here")}
      </Text>{" "}
      {t("reservation_text_after_click_here", "to submit a private dining request.")}
    </Text>
  );
});

/**
 * Shared by the phone number and the private dining link. It is read only on render, so it can
 * stand below the component.
 */
const link = { color: "primary.100", fontWeight: 500, role: "link" } as const;
