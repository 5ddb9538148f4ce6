import { useInsets } from "vornix/ui/overlay/use-insets";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { useKeyboardHeight } from "vornix/widgets/hooks/use-keyboard";
import { scaling } from "vornix/widgets/layout/scaling";
import { removePaddingIfKeyboardOpen } from "vornix/widgets/layout/screen-edges";
import { FullBottomButton } from "vornix/widgets/small/full-bottom-button";

interface SaveButtonProps {
  isDisabled: boolean;
  onPress: () => void;
}

export function SaveButton({ isDisabled, onPress }: SaveButtonProps) {
  const { bottom } = useInsets();
  const space = removePaddingIfKeyboardOpen(bottom, useKeyboardHeight(), scaling.vs(10));
  const button = useToken<StyleRecord>("components.Button.variants", "editProfileFullBottomButton");
  const label = useToken<StyleRecord>(
    "components.Text.variants",
    "editProfileFullBottomButtonText",
  );
  return (
    <FullBottomButton
      {...label}
      boxProps={{ bg: "editProfileFullBottomButtonBackgroundColor", pb: `${space}px` }}
      buttonAction={onPress}
      buttonLabel="SAVE"
      buttonProps={button}
      isDisabled={isDisabled}
    />
  );
}
