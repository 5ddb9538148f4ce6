import { hasText, t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Switch } from "vornix/ui/form/switch";
import { Tooltip } from "vornix/ui/overlay/tooltip";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface CourseChangeSwitchProps {
  label: string;
  isChecked: boolean;
  onToggle: () => void;
}

export function CourseChangeSwitch({ label, isChecked, onToggle }: CourseChangeSwitchProps) {
  const isPhoneApp = useIsPhoneApp();
  return (
    <HStack alignItems="center" justifyContent="space-between" minHeight="44px" space={3}>
      <HStack alignItems="center" flexShrink={1} space={2}>
        <Text aria-hidden color="themeTextColor" flexShrink={1}>
          {label}
        </Text>
        {hasText("dipo_tooltip_popup_msg") && (
          <Tooltip hasArrow label={t("dipo_tooltip_popup_msg")} openDelay={100}>
            <HStack {...extraTouchArea(12)}>
              <BrandIcon alt="info" height={18} iconName="info-circle" width={18} />
            </HStack>
          </Tooltip>
        )}
      </HStack>
      <HStack alignItems="center" space={2}>
        <Text aria-hidden>{isChecked ? "Yes" : "No"}</Text>
        <Switch
          accessibilityLabel={label}
          isChecked={isChecked}
          onChange={() => onToggle()}
          onTrackColor="serveAsEntreeSwitch"
          size={isPhoneApp ? "sm" : "md"}
        />
      </HStack>
    </HStack>
  );
}
