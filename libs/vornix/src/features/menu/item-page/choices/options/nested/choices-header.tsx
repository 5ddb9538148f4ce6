import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { SheetTitle } from "vornix/widgets/sheets/sheet-title";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface ChoicesHeaderProps {
  title?: string;
  onClose: () => void;
}

/** The header above the groups within an option, with a title and a close button. */
export const ChoicesHeader = ({ title, onClose }: ChoicesHeaderProps) => (
  <HStack alignItems="center" px={4} py={4} space={4}>
    <SheetTitle flex={1} fontSize={16} fontWeight={500} noOfLines={1}>
      {title}
    </SheetTitle>
    <Pressable
      accessibilityLabel={t("accessibility.button.option_sheet_close", "close")}
      onPress={onClose}
      {...extraTouchArea(10)}
    >
      <BrandIcon alt="" height={25} iconName="close" width={25} />
    </Pressable>
  </HStack>
);
