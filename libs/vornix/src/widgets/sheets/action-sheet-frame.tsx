import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { widened } from "../layout/touch-area";
import { BrandIcon } from "../small/brand-icon";

/** What the two action sheets have in common. */
export interface ActionSheetProps {
  isOpen: boolean;
  /** The guest wants to leave. The sheet stays until `isOpen` is cleared. */
  onClose: () => void;
  title?: ReactNode;
  renderContent?: ReactNode;
  showCloseIcon?: boolean;
  closeIconStyles?: StyleRecord;
  /** Lie over the looks of the sheet's panel. */
  contentProps?: StyleRecord;
  webActionsheetStyles?: StyleRecord;
}

type CloseIconProps = Pick<ActionSheetProps, "onClose" | "closeIconStyles">;

export const SheetCloseIcon = ({ onClose, closeIconStyles }: CloseIconProps) => (
  <Pressable
    accessibilityLabel={t("accessibility.button.add_gift_card_actionsheet_close_icon", "close")}
    alignSelf="flex-end"
    onPress={() => onClose()}
    zIndex={1}
    {...widened(9)}
    {...(closeIconStyles as object)}
  >
    <BrandIcon height={27} iconName="overlay-header-close" width={27} />
  </Pressable>
);
