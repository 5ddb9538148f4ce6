import { t } from "vornix/foundation/texts";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text, type TextProps } from "vornix/ui/elements/text";
import type { Color } from "vornix/ui/style/style-types";
import { ModalHeader } from "vornix/widgets/dialogs/modal-header";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

export interface ClosableHeaderProps extends Omit<TextProps, "children"> {
  title: string;
  onClose: () => void;
  bgColor?: Color;
}

/** The title of a screen that opens over another one, with the cross that closes it. */
export const ClosableHeader = (props: ClosableHeaderProps) => {
  const { title, onClose, bgColor = "customMobileHeaderBG", ...text } = props;
  return (
    <ModalHeader
      BackIcon={
        <Pressable
          accessibilityLabel={t("accessibility.button.add_card_header_back_button", "close screen")}
          accessibilityRole="button"
          alignItems="center"
          boxSize="48px"
          justifyContent="center"
          onPress={onClose}
        >
          <BrandIcon
            alt=""
            fill="role.onHeader"
            height={20}
            iconName="overlay-header-close"
            width={20}
          />
        </Pressable>
      }
      bgColor={bgColor}
      Title={
        <Center flex={1} minHeight="56px" pl="48px">
          <Text
            accessibilityRole="header"
            color="moreHeaderTitleTextColor"
            noOfLines={1}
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
