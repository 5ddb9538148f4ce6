import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { extraTouchArea } from "../layout/touch-area";
import { BrandIcon } from "../small/brand-icon";

/** The common props of `ActionSheetView` and `ActionSheetWrapper`. */
export interface ActionSheetProps {
  isOpen: boolean;
  /** Called when the guest closes the sheet, which stays open until `isOpen` is false. */
  onClose: () => void;
  title?: ReactNode;
  renderContent?: ReactNode;
  showCloseIcon?: boolean;
  closeIconStyles?: StyleRecord;
  /** Overrides the styles of the sheet's panel. */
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
    {...extraTouchArea(9)}
    {...(closeIconStyles as object)}
  >
    <BrandIcon height={27} iconName="overlay-header-close" width={27} />
  </Pressable>
);
