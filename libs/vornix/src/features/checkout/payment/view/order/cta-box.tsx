import type { IconName } from "vornix/assets/icon-names";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface CTABoxProps extends PressableProps {
  iconName: IconName;
}

/** A tile with an icon and an arrow, which can be pressed. */
export const CTABox = ({ iconName, children, ...pressable }: CTABoxProps) => (
  <Pressable
    alignItems="center"
    bg="checkoutCardsBg"
    borderColor="weekDayBorderColor"
    borderWidth={1}
    flexDirection="row"
    minHeight="64px"
    px={3}
    py={2}
    radiusValue={8}
    space={2}
    variant="borderRadiusValue"
    {...pressable}
  >
    <BrandIcon alt="" height={20} iconName={iconName} width={20} />
    {children}
    <ArrowIcon direction="right" height={11} stroke="role.muted" width={7} />
  </Pressable>
);
