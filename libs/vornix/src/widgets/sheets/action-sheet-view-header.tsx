import type { IconName } from "vornix/assets/icon-names";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import type { Color, StyleRecord, VariantName } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { KeyboardHidingArea } from "../inputs/keyboard-hiding-area";
import { IconButton } from "../small/icon-button";
import { SheetTitle } from "./sheet-title";

interface ActionSheetViewHeaderProps {
  titleText: string;
  onClose: () => void;
  backgroundColor?: Color;
  pressableStyles?: StyleRecord;
  textVariant?: VariantName;
  iconName?: IconName;
  /** The close icon's name for screen readers. */
  closeLabel?: string;
}

/** The header of a sheet. Pressing beside the close icon hides the keyboard. */
export function ActionSheetViewHeader(props: ActionSheetViewHeaderProps) {
  const { titleText, onClose, backgroundColor = "transparent", pressableStyles } = props;
  const { textVariant = "myAccount_edit_fileds_sheet_title" } = props;
  const { iconName = "overlay-header-close-variant" } = props;
  const title = useToken<StyleRecord>("components.Text.variants", textVariant);
  return (
    <>
      <KeyboardHidingArea
        bg={backgroundColor}
        justifyContent="center"
        minH="56px"
        px="44px"
        py={3}
        width="100%"
        {...(pressableStyles as object)}
      >
        <SheetTitle role="heading" variant={textVariant}>
          {titleText}
        </SheetTitle>
        <IconButton
          iconColor={title?.color}
          iconName={iconName}
          iconSize={25}
          label={
            props.closeLabel ??
            t("accessibility.button.add_gift_card_actionsheet_close_icon", "close")
          }
          onPress={() => onClose()}
          position="absolute"
          right={0}
        />
      </KeyboardHidingArea>
      <Divider bg="themeSectionSeparator" />
    </>
  );
}
