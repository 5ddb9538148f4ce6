import type { ReactNode, Ref } from "react";
import type { View } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";

interface VehicleBoxProps extends Omit<PressableProps, "children"> {
  label: string;
  value?: string;
  badge: ReactNode;
  isInvalid: boolean;
  ref?: Ref<View>;
}

/** Shows the car's type or colour. Pressing it opens the choice. */
export const VehicleBox = ({ label, value, badge, isInvalid, ...pressable }: VehicleBoxProps) => (
  <Pressable
    alignItems="center"
    bg="checkoutVehicleBg"
    borderColor={isInvalid ? "requiredTextColor" : "themeSectionSeparator"}
    borderWidth={1}
    flexDirection="row"
    minHeight="64px"
    pl={2.5}
    pr={1.5}
    py={2}
    radiusValue={8}
    space={2}
    variant="borderRadiusValue"
    {...pressable}
  >
    <Box
      alignItems="center"
      bg="mobileSelectedVehicleTypeBg"
      boxSize="32px"
      justifyContent="center"
      rounded="full"
    >
      {badge}
    </Box>
    <VStack flex={1} space={0.5}>
      <Text color="role.muted" fontSize={11} lineHeight={14} noOfLines={2}>
        {label}
        <Text color="role.error">*</Text>
      </Text>
      <Text color="role.text" fontSize={14} fontWeight={500} lineHeight={18} noOfLines={1}>
        {value || "Select"}
      </Text>
    </VStack>
    <ArrowIcon direction="down" height={10} stroke="role.muted" width={6} />
  </Pressable>
);
