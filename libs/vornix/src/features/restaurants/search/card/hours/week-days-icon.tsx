import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface WeekDaysIconProps {
  dayName?: string;
  onPress?: () => void;
  today?: boolean;
  tomorrow?: boolean;
  selectedDay?: boolean;
  hasSpecialHours?: boolean;
}

/** The button for a day of the week, above a restaurant's hours. */
export const WeekDaysIcon = observer(function WeekDaysIcon(props: WeekDaysIconProps) {
  const { dayName = "", hasSpecialHours, onPress, selectedDay = false } = props;
  const isComingSoon = useStore().restaurant?.restaurantDetailModel.restOpensinFuture;
  const label = (props.today && "Today") || (props.tomorrow && "Tomorrow") || "";
  const special = t("text.restdetails.resttimings.specialhours", "Special hours apply");
  return (
    <Pressable
      accessibilityLabel={hasSpecialHours ? `${dayName}, ${special}` : dayName}
      alignItems="center"
      aria-checked={selectedDay}
      width="44px"
      onPress={() => onPress?.()}
      pb={1}
      role="radio"
    >
      <Center height="20px">
        {selectedDay && !isComingSoon && (
          <Text textAlign="center" variant="restaurantDetails_RestTimings_WeekDay" width="64px">
            {label}
          </Text>
        )}
      </Center>
      <Pressable
        accessible={false}
        pointerEvents="none"
        selectedDay={selectedDay}
        variant="restaurantDetails_RestTimings_WeekDayIconButton"
      >
        {hasSpecialHours && (
          <BrandIcon alt="" iconName="rd-hours-legend" variant="rd_spl_hours_icon" />
        )}
        <Text
          color={
            selectedDay
              ? "restaurantDetailsNotSelectedWeekDayColor"
              : "restaurantDetailsNotSelectedWeekDayTextColor"
          }
          variant="restaurantDetails_RestTimings_WeekDayIconText"
        >
          {dayName.slice(0, 3)}
        </Text>
      </Pressable>
    </Pressable>
  );
});
