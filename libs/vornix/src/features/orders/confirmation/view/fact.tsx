import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import type { BoxProps } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text, type TextProps } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface FactProps extends Omit<BoxProps, "children"> {
  iconName: IconName;
  title: string;
  titleVariant: VariantName;
  children: ReactNode;
}

/** A detail of the order, with an icon and a title. */
export const Fact = ({ iconName, title, titleVariant, children, ...box }: FactProps) => (
  <HStack space={3} {...box}>
    <BrandIcon height={24} iconName={iconName} width={24} />
    <VStack flex={1} space={1}>
      <Text fontSize={13} m={0} p={0} role="heading" variant={titleVariant}>
        {title}
      </Text>
      {children}
    </VStack>
  </HStack>
);

/** The main line of a `Fact`. */
export const FactValue = (props: TextProps) => (
  <Text color="role.heading" fontSize={15} fontWeight={500} letterSpacing={0} mb={0} {...props} />
);
