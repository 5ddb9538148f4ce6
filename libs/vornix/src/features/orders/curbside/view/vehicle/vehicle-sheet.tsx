import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import {
  isDrawn,
  vehicleColorOptions,
  vehicleTypeOptions,
} from "vornix/features/checkout/view/pickup-method/vehicle-options";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { ActionSheetWrapper } from "vornix/widgets/sheets/action-sheet-wrapper";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useCurbside } from "../use-check-in";

/** A sheet to choose the vehicle's type and colour. */
export const VehicleSheet = observer(function VehicleSheet() {
  const { curbsideModel: model } = useCurbside();
  const close = () => {
    model.vehicleOffCanvasShown = false;
  };
  return (
    <ActionSheetWrapper
      contentProps={{ p: 0 }}
      isOpen={model.vehicleOffCanvasShown}
      onClose={close}
      renderContent={
        <>
          <ScrollView flexGrow={0} flexShrink={1}>
            <VStack px={4} py={5} space={5}>
              <Group title="Vehicle Type">
                {vehicleTypeOptions.map(({ label, iconName }) => (
                  <Option
                    key={label}
                    isChosen={label === model.vehicleType}
                    label={label}
                    onPress={() => {
                      model.vehicleType = label;
                    }}
                  >
                    <BrandIcon fill="role.heading" height={30} iconName={iconName} width={30} />
                  </Option>
                ))}
              </Group>
              <Group title="Vehicle Color">
                {vehicleColorOptions.map(({ label, color }) => (
                  <Option
                    key={label}
                    isChosen={label === model.vehicleColor}
                    label={label}
                    onPress={() => {
                      model.vehicleColor = label;
                    }}
                  >
                    {isDrawn(color) ? (
                      <BrandIcon height={34} iconName="mobile-car-other" width={34} />
                    ) : (
                      <Swatch color={color as `#${string}`} />
                    )}
                  </Option>
                ))}
              </Group>
            </VStack>
          </ScrollView>
          <Box p={4}>
            <Button _text={{ textTransform: "uppercase" }} bg="primary.100" onPress={close}>
              Done
            </Button>
          </Box>
        </>
      }
      title={
        <ActionSheetViewHeader onClose={close} textVariant="sheetTitle" titleText="Your Vehicle" />
      }
    />
  );
});

const Swatch = ({ color }: { color: `#${string}` }) => (
  <Box bg={color} borderColor="role.line" borderWidth={1} boxSize="34px" rounded="full" />
);

const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <VStack space={3}>
    <Text color="role.heading" fontSize={16} fontWeight={500} role="heading">
      {title}
    </Text>
    <HStack flexWrap="wrap" role="radiogroup" rowGap={3}>
      {children}
    </HStack>
  </VStack>
);

interface OptionProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
  children: ReactNode;
}

const Option = ({ label, isChosen, onPress, children }: OptionProps) => (
  <Pressable
    accessibilityLabel={label}
    alignItems="center"
    aria-checked={isChosen}
    onPress={onPress}
    role="radio"
    space={1}
    width="20%"
  >
    <Center
      borderColor={isChosen ? "primary.100" : "themeSectionSeparator"}
      borderWidth={isChosen ? 2 : 1}
      boxSize="48px"
      rounded="full"
    >
      {children}
      {isChosen && (
        <Box position="absolute" right="-4px" top="-4px">
          <BrandIcon height={18} iconName="tick-mark" width={18} />
        </Box>
      )}
    </Center>
    <Text color="role.text" fontSize={12} lineHeight={16}>
      {label}
    </Text>
  </Pressable>
);
