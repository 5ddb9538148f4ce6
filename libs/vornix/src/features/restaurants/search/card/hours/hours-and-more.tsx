import { useState } from "react";
import type { HoursInfo, RestaurantDay } from "vornix/api/types/restaurant-types";
import { hasText, t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { WeekDaysIcon } from "./week-days-icon";

export interface HoursAndMoreProps {
  /** The coming days, starting today. */
  weeklyHours?: readonly RestaurantDay[];
  description?: string;
  /** True on the restaurant's own page. */
  isOnPage?: boolean;
}

const hasSpecialHours = ({ hoursInfo }: RestaurantDay) =>
  hoursInfo?.some((hours) => hours.hasSpclHours) ?? false;

/** Codes of hours that aren't in the list below the day. */
const unlistedCodes = new Set(["OP", "WL", "HOM_REST"]);

/**
 * Returns "11:00 AM - 10:00 PM", or "11:00AM - 10:00PM" on cards. Empty unless both times are
 * known.
 */
function spanOf({ startTime, endTime }: HoursInfo, isOnPage = false) {
  if (!startTime || !endTime) return "";
  return [startTime, endTime].map((time) => (isOnPage ? time : time.replace(" ", ""))).join(" - ");
}

/** The hours of a restaurant, for a day that the guest selects. */
export function HoursAndMore(props: HoursAndMoreProps) {
  const { weeklyHours = [], description, isOnPage = false } = props;
  const isSpecial = (day: RestaurantDay) =>
    hasSpecialHours(day) || (isOnPage && Boolean(day.isRestaurantClosed));
  const [chosen, setChosen] = useState(weeklyHours[0]?.day);
  return (
    <Box>
      {hasText("restsearch.showHoursDesc") && Boolean(description) && (
        <>
          <Text color="role.muted" fontSize={12}>
            {description}
          </Text>
          <Divider my={3} />
        </>
      )}
      <HStack
        alignItems="center"
        justifyContent="space-between"
        variant="restaurantDetails_RestTime_HStack"
      >
        <Text
          fontSize={isOnPage ? undefined : 14}
          aria-level={2}
          role="heading"
          variant="restaurantDetails_RestTimings_TitleText"
        >
          {t("text.restdetails.resttimings.title", "Hours")}
        </Text>
        {weeklyHours.some(isSpecial) && (
          <HStack alignItems="center" variant="restaurantDetails_RestTime_HoursLegend_HStack">
            <BrandIcon alt="" iconName="rd-hours-legend" variant="rd_spl_hours_legend" />
            <Text variant="restaurantDetails_RestTimings_SpecialHoursText">
              {t("text.restdetails.resttimings.specialhours", "Special hours apply")}
            </Text>
          </HStack>
        )}
      </HStack>
      <ScrollView
        contentContainerStyle={{ flexGrow: 1, justifyContent: "space-between" }}
        horizontal
        role="radiogroup"
        showsHorizontalScrollIndicator={false}
      >
        {weeklyHours.map((day, index) => (
          <WeekDaysIcon
            key={day.day}
            dayName={day.day}
            hasSpecialHours={isSpecial(day)}
            onPress={() => setChosen(day.day)}
            selectedDay={day.day === chosen}
            today={index === 0}
            tomorrow={index === 1}
          />
        ))}
      </ScrollView>
      {chosen && (
        <HoursOfDay
          day={chosen}
          isOnPage={isOnPage}
          record={weeklyHours.find(({ day }) => day === chosen)}
        />
      )}
    </Box>
  );
}

interface HoursOfDayProps {
  day: string;
  record?: RestaurantDay;
  isOnPage: boolean;
}

function HoursOfDay({ day, record, isOnPage }: HoursOfDayProps) {
  if (record?.isRestaurantClosed) {
    return (
      <Box pt={3} variant="restaurantDetails_RestTime_RestClosed_Box">
        <Text variant="restaurantDetails_RestTimings_SpecialDayTitleText">
          {t("text.restdetails.currentstatus.closedrestaurant", "Restaurant is closed.")}
        </Text>
      </Box>
    );
  }
  const hours = record?.hoursInfo ?? [];
  const open = hours.find(({ hourCode }) => hourCode === "OP");
  const others = hours.filter((entry) => !unlistedCodes.has(entry.hourCode) && spanOf(entry));
  return (
    <Box mt={2} space={2.5}>
      <HStack
        justifyContent="space-between"
        variant="restaurantDetails_RestTimings_SelectedDay_HStack"
      >
        <Text variant="restaurantDetails_RestTimings_FullDayTitleText">{day}</Text>
        {open && (
          <Text variant="restaurantDetails_RestTimings_HoursTitleText">
            {spanOf(open, isOnPage)}
          </Text>
        )}
      </HStack>
      {isOnPage && others.length > 0 && <Divider bg="restaurantTimingsDividerColor" />}
      {others.map((entry) => (
        <HStack
          key={entry.hourCode + entry.name}
          justifyContent="space-between"
          variant="restaurantDetails_RestTimings_List_HStack"
        >
          <Text variant="restaurantDetails_RestTimings_FullDayItemText">{entry.name}</Text>
          {entry.overrideMessage ? (
            <Text
              flexShrink={1}
              fontSize={{ base: 14, lg: 16 }}
              variant="restaurantDetails_RestTimings_MessageText"
            >
              {entry.overrideMessage}
            </Text>
          ) : (
            <Text variant="restaurantDetails_RestTimings_HoursItemText">
              {spanOf(entry, isOnPage)}
            </Text>
          )}
        </HStack>
      ))}
    </Box>
  );
}
