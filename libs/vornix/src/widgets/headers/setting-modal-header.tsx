import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { ModalHeader } from "../dialogs/modal-header";
import { extraTouchArea } from "../layout/touch-area";
import { BrandIcon } from "../small/brand-icon";

interface SettingModalHeaderProps {
  setting: { title: string };
  navigation: { goBack(): void };
}

export const SettingModalHeader = ({ setting, navigation }: SettingModalHeaderProps) => (
  <ModalHeader
    BackIcon={
      <Pressable
        accessibilityLabel={t(
          "accessibility.button.settings_screen_header_back_button",
          "close screen",
        )}
        accessibilityRole="button"
        onPress={() => navigation.goBack()}
        position="absolute"
        right={6}
        {...extraTouchArea(12)}
      >
        <BrandIcon height={20} iconName="overlay-header-close" width={20} />
      </Pressable>
    }
    Title={
      <Text
        accessibilityRole="header"
        color="mobilePayWorksTitleColor"
        fontSize={20}
        lineHeight={6}
        pb={5}
        pt={6}
        px={12}
        textAlign="center"
        variant="title"
      >
        {setting.title}
      </Text>
    }
  />
);
