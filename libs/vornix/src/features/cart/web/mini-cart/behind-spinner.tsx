import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";

interface BehindSpinnerProps {
  isBusy: boolean;
  children: ReactNode;
}

/**
 * Hides its content behind a spinner. The content stays mounted, so that it keeps its scroll
 * position and the keyboard focus.
 */
export const BehindSpinner = ({ isBusy, children }: BehindSpinnerProps) => (
  <Box flex={1}>
    <Box aria-busy={isBusy} flex={1} opacity={isBusy ? 0 : 1} {...(isBusy && withoutPresses)}>
      {children}
    </Box>
    {isBusy && (
      <Center pointerEvents="none" style={StyleSheet.absoluteFill}>
        <Spinner color="#808080" />
      </Center>
    )}
  </Box>
);

const withoutPresses: object = {
  pointerEvents: "none",
  onKeyDownCapture(event: KeyboardEvent) {
    if (event.key === "Tab") return;
    event.preventDefault();
    event.stopPropagation();
  },
};
