import { t } from "vornix/foundation/texts";
import { Center } from "vornix/ui/elements/center";
import { Text, type TextProps } from "vornix/ui/elements/text";
import type { Color } from "vornix/ui/style/style-types";
import { ModalHeader } from "vornix/widgets/dialogs/modal-header";
import { IconButton } from "vornix/widgets/small/icon-button";

export interface ClosableHeaderProps extends Omit<TextProps, "children"> {
  title: string;
  onClose: () => void;
  bgColor?: Color;
}

/** A screen's header with a title and a close icon. */
export const ClosableHeader = (props: ClosableHeaderProps) => {
  const { title, onClose, bgColor = "customMobileHeaderBG", ...text } = props;
  return (
    <ModalHeader
      BackIcon={
        <IconButton
          boxSize="48px"
          iconColor="role.onHeader"
          iconName="overlay-header-close"
          iconSize={20}
          label={t("accessibility.button.add_card_header_back_button", "close screen")}
          onPress={onClose}
        />
      }
      bgColor={bgColor}
      Title={
        <Center flex={1} minHeight="56px" pl="48px">
          <Text
            accessibilityRole="header"
            color="moreHeaderTitleTextColor"
            noOfLines={2}
            textAlign="center"
            variant="headerTitle"
            {...text}
          >
            {title}
          </Text>
        </Center>
      }
    />
  );
};
