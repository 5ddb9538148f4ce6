import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Switch } from "vornix/ui/form/switch";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { cardShadow } from "../card-shadow";

export interface Setting {
  key: string;
  title: string;
  hasSwitch?: boolean;
  isChecked?: boolean;
  /** Called when the guest presses the switch, which always shows `isChecked`. */
  execute?: () => void;
  /** The address of a page that opens outside the app. */
  openUrl?: string;
  /** The minimum height, in units of 4 points. */
  height?: number;
}

const card = {
  alignItems: "center",
  bg: "myAccountCardBackground",
  flexDirection: "row",
  justifyContent: "space-between",
  mt: 3,
  px: 4,
  py: 2,
  radiusValue: 5,
  style: cardShadow,
  variant: "borderRadiusValue",
  width: "90%",
} as const;

/** A card of the settings: a switch, or a link to a page. */
export function SettingListItem({ setting }: { setting: Setting }) {
  const { platformUtil } = useStore();
  const { title, hasSwitch, isChecked = false, execute, openUrl, height = 16 } = setting;
  // Hidden from screen readers, because the switch and the link have the same name.
  const label = (
    <Text
      aria-hidden
      color="role.text"
      flex={1}
      fontSize={16}
      fontWeight={300}
      lineHeight={24}
      mr={3}
    >
      {title}
    </Text>
  );
  if (hasSwitch) {
    return (
      <HStack {...card} minH={height}>
        {label}
        <Switch
          accessibilityLabel={title}
          isChecked={isChecked}
          onChange={() => execute?.()}
          onTrackColor="role.accent"
          size="sm"
        />
      </HStack>
    );
  }
  return (
    <Pressable
      {...card}
      _pressed={{ opacity: 0.7 }}
      accessibilityLabel={title}
      accessibilityRole="link"
      minH={height}
      onPress={() => platformUtil.goToURL(openUrl)}
    >
      {label}
      <BrandIcon alt="" fill="role.muted" height={14} iconName="right-arrow-short" width={14} />
    </Pressable>
  );
}
