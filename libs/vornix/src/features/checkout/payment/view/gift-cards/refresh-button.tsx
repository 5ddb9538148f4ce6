import type { IconName } from "vornix/assets/icon-names";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text, type TextProps } from "vornix/ui/elements/text";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface RefreshButtonProps {
  buttonLabel: string;
  onRefresh: () => void;
  /** The text key of the label, with `buttonLabel` as its default. */
  i18Key?: string;
  textProps?: TextProps;
  buttonProps?: StyleRecord;
  refreshIcon?: IconName;
}

export function RefreshButton(props: RefreshButtonProps) {
  const { buttonLabel, onRefresh, i18Key, textProps, buttonProps, refreshIcon } = props;
  return (
    <Pressable
      alignItems="center"
      alignSelf="center"
      borderWidth={1}
      flexDirection="row"
      hitSlop={8}
      justifyContent="center"
      minH="30px"
      onPress={() => onRefresh()}
      px={2}
      radiusValue={6}
      space={1}
      variant="borderRadiusValue"
      {...(buttonProps as object)}
    >
      {refreshIcon && <BrandIcon height={16} iconName={refreshIcon} width={16} />}
      <Text fontSize={11} lineHeight={12} {...textProps}>
        {i18Key ? t(i18Key, buttonLabel) : buttonLabel}
      </Text>
    </Pressable>
  );
}
