import { Box } from "vornix/ui/elements/box";
import { fixedInWindow } from "vornix/widgets/layout/window-position";
import { FullBottomButton } from "vornix/widgets/small/full-bottom-button";

interface BottomStickyButtonProps {
  label: string;
  onPress: () => void;
  isDisabled?: boolean;
  paddingBottom?: number | string;
}

/** A button fixed to the window's lower edge. The outer box keeps space for it. */
export const BottomStickyButton = (props: BottomStickyButtonProps) => {
  const { label, onPress, isDisabled, paddingBottom = 3 } = props;
  return (
    <Box height="84px">
      <Box zIndex={1} {...fixedInWindow}>
        <FullBottomButton
          boxProps={{ _web: { pb: paddingBottom, px: 4, width: "100%" } }}
          buttonAction={onPress}
          buttonLabel={label}
          buttonProps={{ _disabled: { bg: "mobileOrderDetailsDisabledButton", opacity: 1 } }}
          isDisabled={isDisabled}
        />
      </Box>
    </Box>
  );
};
