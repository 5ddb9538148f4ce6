import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { KitProps } from "vornix/ui/style/style-types";
import { BrandIcon } from "../small/brand-icon";
import { type DayRange, isInRange } from "./calendar-days";

const color = "mobileCalendarTextColor";

interface CalendarHeaderProps {
  /** The date that "Previous" turns to. */
  previous: Date;
  next: Date;
  unit: "month" | "year";
  range: DayRange;
  onTurn: (to: Date) => void;
  /** The titles between the buttons. */
  children: ReactNode;
}

export function CalendarHeader(props: CalendarHeaderProps) {
  const { previous, next, unit, range, onTurn, children } = props;
  const turnHandler = (date: Date) =>
    isInRange(date, range, unit) ? () => onTurn(date) : undefined;
  return (
    <HStack alignItems="center" justifyContent="space-between" minH="44px" width="100%">
      <Turn
        direction="row"
        icon="left-arrow-short"
        name="Previous"
        onPress={turnHandler(previous)}
      />
      <HStack flexShrink={1} flexWrap="wrap" justifyContent="center" space={1}>
        {children}
      </HStack>
      <Turn
        direction="row-reverse"
        icon="right-arrow-short"
        name="Next"
        onPress={turnHandler(next)}
      />
    </HStack>
  );
}

interface TurnProps {
  name: string;
  icon: IconName;
  direction: "row" | "row-reverse";
  onPress?: () => void;
}

const Turn = ({ name, icon, direction, onPress }: TurnProps) => (
  <Pressable
    _disabled={{ opacity: 0.3 }}
    _pressed={{ opacity: 0.6 }}
    accessibilityLabel={name}
    accessibilityRole="button"
    alignItems="center"
    direction={direction}
    gap={1}
    isDisabled={!onPress}
    minH="44px"
    onPress={onPress}
  >
    <BrandIcon alt="back-arrow-black" fill={color} height={12} iconName={icon} width={12} />
    <Text color={color} fontSize={13}>
      {name}
    </Text>
  </Pressable>
);

interface CalendarTitleProps {
  text: string;
  onPress?: () => void;
  titleStyle?: KitProps;
}

export const CalendarTitle = ({ text, onPress, titleStyle }: CalendarTitleProps) => (
  <Pressable
    _pressed={{ opacity: 0.6 }}
    _text={{ color, fontSize: 14 }}
    bg="mobileCustomBrandModalBg"
    borderColor={color}
    borderWidth={1}
    disabled={!onPress}
    hitSlop={8}
    onPress={onPress}
    px={2}
    py={1}
    radiusValue={8}
    variant="borderRadiusValue"
    {...titleStyle}
  >
    {text}
  </Pressable>
);
