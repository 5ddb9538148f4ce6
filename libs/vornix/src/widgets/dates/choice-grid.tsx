import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import type { CalendarLook } from "./calendar-look";

interface ChoiceGridProps {
  choices: readonly { label: string; date: Date }[];
  isSelected: (date: Date) => boolean;
  isDisabled: (date: Date) => boolean;
  look: CalendarLook;
  onChoose: (date: Date) => void;
}

export function ChoiceGrid(props: ChoiceGridProps) {
  const { choices, isSelected, isDisabled, look, onChoose } = props;
  return (
    <HStack flexWrap="wrap" height="274px" width="100%">
      {choices.map(({ label, date }) => (
        <Pressable
          key={label}
          _disabled={{ opacity: 0.3 }}
          _pressed={{ opacity: 0.6 }}
          _text={{
            color: isSelected(date) ? look.selectedDayTextColor : "role.text",
            fontSize: 15,
          }}
          alignItems="center"
          aria-selected={isSelected(date)}
          bg={isSelected(date) ? look.selectedDayColor : undefined}
          height="44px"
          isDisabled={isDisabled(date)}
          justifyContent="center"
          my="12px"
          onPress={() => onChoose(date)}
          radiusValue={8}
          variant="borderRadiusValue"
          width="33.33%"
        >
          {label}
        </Pressable>
      ))}
    </HStack>
  );
}
