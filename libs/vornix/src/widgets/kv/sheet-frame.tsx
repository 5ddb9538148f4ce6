import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import {
  Actionsheet,
  ActionsheetContent,
  type ActionsheetContentProps,
} from "vornix/ui/overlay/actionsheet";
import { useHeaderHeight } from "../hooks/use-header-height";
import { BrandIcon } from "../small/brand-icon";

export interface SheetFrameProps {
  isOpen?: boolean;
  onClose?: () => void;
  /** A cross at the top of the sheet. */
  showCloseIcon?: boolean;
  renderContent?: ReactNode;
  /** For the sheet itself. */
  contentProps?: ActionsheetContentProps;
}

/** A sheet over the page, up to its header. */
export function SheetFrame(props: SheetFrameProps) {
  const { isOpen = false, onClose, showCloseIcon = false, renderContent, contentProps } = props;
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
          <Pressable
            accessibilityLabel="close"
            alignItems="center"
            alignSelf="flex-end"
            boxSize="44px"
            justifyContent="center"
            onPress={onClose}
          >
            <BrandIcon alt="" height={27} iconName="overlay-header-close" width={27} />
          </Pressable>
        )}
        <Box flexShrink={1} py={2} width="100%">
          {renderContent}
        </Box>
      </ActionsheetContent>
    </Actionsheet>
  );
}
