import { hasText, t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { Color } from "vornix/ui/style/style-types";
import { getTextFromHtml } from "vornix/widgets/layout/text-from-html";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { LocationListingItemProps } from "./card-props";

interface Status {
  text: string;
  isNotice?: boolean;
  color?: Color;
}

function statusOf(props: LocationListingItemProps): Status | null {
  const { isComingSoon, restaurantLabel, openDate, time = "", closingTime } = props;
  if (restaurantLabel) {
    const text = getTextFromHtml({ htmlContent: restaurantLabel });
    return isComingSoon ? { text } : { text, isNotice: true, color: "restaurantLabelColor" };
  }
  if (isComingSoon) {
    const openingText = t("text.locationsearch.nro.opendate.message", `Opens ${openDate}`, [
      openDate,
    ]);
    if (openDate) return { text: openingText };
    const key = "text.locationsearch.comingsoon.nro";
    return hasText(key) ? { text: t(key, "") } : null;
  }
  if (props.isClosed) {
    const key = "text.restdetails.currentstatus.closedrestaurant";
    return { text: t(key, "Restaurant is closed today"), isNotice: true };
  }
  if (!closingTime) return null;
  const times = { starttime: time, endtime: closingTime };
  return { text: t("text.locationsearch.status.opentill", `Open till ${closingTime}`, times) };
}

/** The opening status, such as "Open till 10:00 PM". */
export function OpeningStatus(props: LocationListingItemProps) {
  const status = statusOf(props);
  if (!status?.text) return null;
  return (
    <HStack alignItems="center" mt={2} space={1.5}>
      {status.isNotice && (
        <BrandIcon
          alt=""
          height={13}
          iconName="exclamation-outline"
          variant="location_search_exclamation_icon"
          width={11}
        />
      )}
      <Text color={status.color ?? "restaurantsTimingDetails"} flexShrink={1} fontSize={12}>
        {status.text}
      </Text>
    </HStack>
  );
}

/** The waitlist's hours. Shown only while the waitlist is closed. */
export function WaitlistWindow(props: LocationListingItemProps) {
  const { waitListStartEndTime: window } = props;
  const isOffered = props.doesSiteSupportsWaitlist && props.doesRestaurantSupportsWaitList;
  const isHidden = props.isWaitListAvailable || props.isComingSoon || props.isClosed;
  if (!window || !isOffered || isHidden) return null;
  return (
    <Text color="restaurantsTimingDetails" fontSize={12} mt={1}>
      {t(
        "text.locationsearch.locationlistitem.waitliststartendtime",
        `Waitlist is available from ${window}`,
        [window],
      )}
    </Text>
  );
}
