import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

interface StepBarProps {
  steps: readonly string[];
  current: number;
  onChoose: (step: number) => void;
}

/** A tab for each step of the checkout. */
export function StepBar({ steps, current, onChoose }: StepBarProps) {
  const chosen = useFocusAfterMove(current);
  return (
    <HStack bg="menuListingTopTabsColor" role="tablist">
      {steps.map((label, step) => (
        <Pressable
          alignItems="center"
          aria-selected={step === current}
          borderBottomWidth={3}
          borderColor={step === current ? "primary.100" : "transparent"}
          cursor="pointer"
          flex={1}
          justifyContent="center"
          key={label}
          minH="48px"
          onPress={() => onChoose(step)}
          ref={step === current ? chosen : undefined}
          role="tab"
        >
          <StepLabel count={step + 1} isCurrent={step === current} label={label} />
        </Pressable>
      ))}
    </HStack>
  );
}

/**
 * Moves the focus to the new step's tab when the step changes, because the pressed button may be
 * unmounted with its step. Keyboard and screen reader then continue at the tab.
 */
function useFocusAfterMove(current: number) {
  const chosen = useRef<View>(null);
  const shown = useRef(current);
  useEffect(() => {
    if (shown.current === current) return;
    shown.current = current;
    (chosen.current as HTMLElement | null)?.focus({ preventScroll: true });
  }, [current]);
  return chosen;
}

interface StepLabelProps {
  count: number;
  label: string;
  isCurrent: boolean;
}

const StepLabel = ({ count, label, isCurrent }: StepLabelProps) => (
  <HStack alignItems="center" space={2}>
    <Box
      alignItems="center"
      bg={isCurrent ? "primary.100" : "role.line"}
      boxSize={5}
      justifyContent="center"
      rounded="full"
    >
      <Text color={isCurrent ? "white" : "checkoutTopTabTextColor"} fontSize={12}>
        {count}
      </Text>
    </Box>
    <Text
      color="checkoutTopTabTextColor"
      fontSize={14}
      fontWeight={isCurrent ? 400 : 300}
      variant="checkoutTopLabelText"
    >
      {label}
    </Text>
  </HStack>
);
