/*
 * Shows content in a sheet that rises over the page, with an optional close button above it. The
 * sheet holds no state: `onClose` only reports the wish to close, and the owner has to set
 * `isOpen` to false.
 */
import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { Box } from "vornix/ui/elements/box";
import {
  Actionsheet,
  ActionsheetContent,
  type ActionsheetContentProps,
} from "vornix/ui/overlay/actionsheet";
import { useHeaderHeight } from "../hooks/use-header-height";
import { IconButton } from "../small/icon-button";

export interface SheetFrameProps {
  isOpen?: boolean;
  onClose?: () => void;
  showCloseIcon?: boolean;
  /**
   * A ready node, not a function, despite its name.
   */
  renderContent?: ReactNode;
  /** Props of the sheet's panel. */
  contentProps?: ActionsheetContentProps;
}

/** By default, the sheet covers the page up to the header. */
export function SheetFrame(props: SheetFrameProps) {
  const { isOpen = false, onClose, showCloseIcon = false, renderContent, contentProps } = props;
  // The header's height is a text, from which `parseFloat` takes the leading number. With a window
  // of 800 and a header of "64px", the sheet is 736 high. `contentProps` can replace this height.
  const height = useWindowDimensions().height - Number.parseFloat(useHeaderHeight());
  return (
    <Actionsheet isOpen={isOpen} onClose={onClose}>
      <ActionsheetContent
        height={`${height}px`}
        overflow="hidden"
        pl={0}
        roundedTop="sm"
        width="100%"
        {...contentProps}
      >
        {showCloseIcon && (
          <IconButton
            alignSelf="flex-end"
            iconName="overlay-header-close"
            iconSize={27}
            label="close"
            onPress={onClose}
          />
        )}
        <Box flexShrink={1} py={2} width="100%">
          {renderContent}
        </Box>
      </ActionsheetContent>
    </Actionsheet>
  );
}
