import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { Box } from "vornix/ui/elements/box";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import type { Color } from "vornix/ui/style/style-types";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface BannerCardProps extends Omit<PressableProps, "onPress"> {
  colors: [Color, Color];
  onPress: () => void;
  icon?: IconName;
  children: ReactNode;
}

/** A card about something current, such as a delivery. */
export const BannerCard = ({ colors, icon, children, ...card }: BannerCardProps) => (
  <Pressable
    _pressed={{ opacity: 0.85 }}
    alignItems="center"
    bg={{ linearGradient: { colors, start: [0, 0], end: [1, 0] } }}
    direction="row"
    minHeight="76px"
    overflow="hidden"
    px={4}
    py={3}
    radiusValue={8}
    role="button"
    space={4}
    variant="borderRadiusValue"
    width="90%"
    {...card}
  >
    {icon && (
      <Box>
        <BrandIcon fill="waitlistHomeScreenBannerText" height={36} iconName={icon} width={36} />
      </Box>
    )}
    {children}
    <Box>
      <BrandIcon height={18} iconName="right-arrow-white" width={18} />
    </Box>
  </Pressable>
);
