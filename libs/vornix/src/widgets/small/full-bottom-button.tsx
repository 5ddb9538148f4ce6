import { Box, type BoxProps } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";
import type { StyleRecord } from "vornix/ui/style/style-types";

interface FullBottomButtonProps extends Omit<StyleRecord, "isDisabled"> {
  buttonLabel?: string;
  buttonAction?: () => void;
  isDisabled?: boolean;
  /** Uses the layout for narrow windows on web pages. */
  isMobile?: boolean;
  isCompleteWidth?: boolean;
  boxProps?: BoxProps;
  buttonProps?: PressableProps;
  /** Ignored. */
  buttonBorderRadius?: unknown;
}

/** Style props such as `color` apply to the button's label. */
export function FullBottomButton({
  buttonLabel,
  buttonAction,
  isDisabled,
  isMobile,
  isCompleteWidth = true,
  boxProps,
  buttonProps,
  buttonBorderRadius,
  ...labelStyle
}: FullBottomButtonProps) {
  const onWebPage = {
    alignSelf: isCompleteWidth ? "center" : undefined,
    mr: isCompleteWidth || isMobile ? undefined : 12,
    pb: 3,
    px: isMobile ? 4 : 0,
    width: isCompleteWidth ? "95%" : "auto",
  };
  const onWideWebPage = {
    height: { md: isCompleteWidth ? "60px" : "44px" },
    width: { md: isCompleteWidth ? "100%" : "162px" },
  };
  return (
    <Box
      bg="mobileCreateAccountDetailsSectionBackgroundColor"
      pt={3}
      px={4}
      {...boxProps}
      _web={{ ...onWebPage, ...boxProps?._web }}
    >
      <Button
        _text={labelStyle}
        isDisabled={isDisabled}
        onPress={buttonAction}
        variant="FullBottomButton"
        {...buttonProps}
        _web={{ ...onWideWebPage, ...buttonProps?._web }}
      >
        {buttonLabel}
      </Button>
    </Box>
  );
}
