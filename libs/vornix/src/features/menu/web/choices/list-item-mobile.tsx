/*
 * Shows an option as a row and, once it is expanded, slides a panel with its nested choices over
 * in the row's place. `useNestedChoices` decides whether it is open, and `useSlide` turns that
 * into a movement during which both are rendered. The focus follows to the button that appears,
 * without scrolling to it while it is still outside the box. `focus` is one function outside the
 * component, so React calls it when the button mounts and not again at each render, which would
 * steal the focus back.
 */
import { useEffect, useState } from "react";
import { Animated, StyleSheet, type View } from "react-native";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { moveTo } from "vornix/ui/overlay/motion";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import type { OptionProps } from "../../item-page/choices/choice-props";
import { ListItemRow } from "../../item-page/choices/options/list/list-item-row";
import { ThreeDotButton } from "../../item-page/choices/options/nested/expand-controls";
import { useNestedChoices } from "../../item-page/choices/options/nested/use-nested-choices";
import { OptionBox } from "../../item-page/choices/options/option-box";

/** An option with choices of its own, which slide in and replace its row. */
export function ListItemMobile(option: OptionProps) {
  const { name, isSelected, isUnavailable } = option;
  const { isExpanded, open, close } = useNestedChoices(option);
  const [isMoving, progress] = useSlide(isExpanded);
  // The panel has to outlive `isExpanded` while it slides out. At rest only one of the two is
  // mounted, so the hidden one can't be reached by keyboard or screen reader.
  const isPanelShown = isExpanded || isMoving;
  return (
    <Box overflow="hidden">
      {(!isExpanded || isMoving) && (
        <Animated.View
          style={[isPanelShown && styles.above, { left: between(progress, "0%", "100%") }]}
        >
          <OptionBox isSelected={isSelected}>
            <ListItemRow
              option={{ ...option, isDisabled: false }}
              renderRight={
                isSelected &&
                !isUnavailable && (
                  <ThreeDotButton
                    name={name}
                    isExpanded={isExpanded}
                    onPress={open}
                    ref={isMoving && !isExpanded ? focus : undefined}
                  />
                )
              }
            />
          </OptionBox>
        </Animated.View>
      )}
      {isPanelShown && (
        <Animated.View style={{ left: between(progress, "100%", "0%") }}>
          <HStack accessibilityLabel={name} bg="white" role="group">
            <Box
              borderColor="themeSectionSeparator"
              borderBottomWidth={1}
              borderTopWidth={1}
              flex={1}
            >
              <option.Choices onSelect={option.onSelect} properties={option.properties} />
            </Box>
            <Pressable
              accessibilityLabel={t("accessibility.button.option_sheet_close", "close")}
              alignItems="center"
              bg="white"
              justifyContent="center"
              onPress={close}
              ref={focus}
              width={7}
            >
              <ArrowIcon direction="left" height={12} stroke="#8C8C8C" width={6} />
            </Pressable>
          </HStack>
        </Animated.View>
      )}
    </Box>
  );
}

/**
 * Returns whether the panel is moving, and an animated value that runs to 1 when the panel opens,
 * and back to 0 when it closes.
 */
function useSlide(isOpen: boolean): [isMoving: boolean, progress: Animated.Value] {
  // The state holds one animated value for the component's whole life. It starts at the end
  // position, so an option that is already open when it mounts doesn't slide in.
  const [progress] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [restsOpen, setRestsOpen] = useState(isOpen);
  useEffect(() => {
    // `restsOpen` catches up only when the movement ends.
    moveTo(progress, isOpen ? 1 : 0, { onEnd: () => setRestsOpen(isOpen) });
  }, [isOpen, progress]);
  // Derived during rendering, not set in the effect, so the first render after a change already
  // counts as moving. On closing, `isOpen` is false while `restsOpen` is still true, which keeps
  // the panel mounted; a flag set later would drop it for a moment.
  return [restsOpen !== isOpen, progress];
}

/**
 * Translates the progress into a position: at 0.25, the row from "0%" to "100%" stands at 25% and
 * the panel from "100%" to "0%" at 75%.
 */
const between = (progress: Animated.Value, from: string, to: string) =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

/** Moves the focus to the button that replaces the pressed one. */
const focus = (button: View | null) =>
  (button as unknown as HTMLElement | null)?.focus({ preventScroll: true });

/**
 * Takes the row out of the layout while the panel is there. The two then overlap instead of
 * stacking, and the panel alone sets the height of the box.
 */
const styles = StyleSheet.create({ above: { position: "absolute", top: 0, width: "100%" } });
