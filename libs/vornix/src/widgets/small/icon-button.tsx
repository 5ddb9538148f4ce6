import type { IconName } from "vornix/assets/icon-names";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { BrandIcon, type BrandIconProps } from "./brand-icon";

interface IconButtonProps extends PressableProps {
  /** The button's name for screen readers. */
  label: string;
  iconName: IconName;
  /** The icon's width and height in points. */
  iconSize: number;
  iconColor?: BrandIconProps["fill"];
}

export const IconButton = ({
  label,
  iconName,
  iconSize,
  iconColor,
  ...button
}: IconButtonProps) => (
  <Pressable
    accessibilityLabel={label}
    alignItems="center"
    boxSize="44px"
    justifyContent="center"
    {...button}
  >
    <BrandIcon alt="" fill={iconColor} height={iconSize} iconName={iconName} width={iconSize} />
  </Pressable>
);
