import type { HappyHourDetails } from "vornix/api/types/happy-hour-types";
import type { HoursInfo } from "vornix/api/types/restaurant-types";
import type { HoursFormat, LocationSection } from "vornix/foundation/brands/happy-hour-page";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { daysText, timesText } from "../../hours-text";
import { useHappyHour } from "../../use-happy-hour";

interface LocationBannerProps extends NonNullable<HappyHourDetails["locationDetail"]> {
  formats: LocationSection["format"];
}

/** The restaurant with its happy hours, and a button to select another restaurant. */
export function LocationBanner(props: LocationBannerProps) {
  const { formats, restaurantName, restaurantHours = [] } = props;
  const { happyHourModel: model } = useHappyHour();
  return (
    <Box alignItems="center" bg="happyHourLocationBannerBgColor" px={4} py={6}>
      <Text aria-level={1} role="heading" textAlign="center" variant="hh_location_banner_rest_name">
        {restaurantName}
      </Text>
      <KVSpacer />
      <VStack alignItems="center">
        {restaurantHours.map((hours, index) => {
          const format = formats[hours.hourCode as keyof typeof formats];
          // biome-ignore lint/suspicious/noArrayIndexKey: hours have no id
          return format && <HoursRow key={index} format={format} hours={hours} />;
        })}
      </VStack>
      <KVSpacer />
      <Button
        onPress={() => {
          model.isChangeLocationModalOpen = true;
        }}
        variant="hh_location_banner_change_location"
      >
        Change Location
      </Button>
    </Box>
  );
}

const HoursRow = ({ hours, format }: { hours: HoursInfo; format: HoursFormat }) => (
  <Box variant="hh_location_banner_rest_timings_wrapper">
    <Text variant="hh_location_banner_rest_timings">{daysText(hours, format)}</Text>
    <Text variant="hh_location_banner_rest_timings">{timesText(hours, format)}</Text>
  </Box>
);
