import { observer } from "mobx-react-lite";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { VehicleBox } from "./vehicle-box";
import { isDrawn, vehicleColorOptions } from "./vehicle-options";

/**
 * `showColorSelector` is true while the choice of a colour is open. Choosing a colour sets it to
 * null.
 */
export interface ColorSelectorProps {
  showColorSelector: boolean | null;
  setShowColorSelector: (isShown: boolean | null) => void;
}

export const VehicleColorMenuComp = observer(function VehicleColorMenuComp(
  props: ColorSelectorProps,
) {
  const { showColorSelector, setShowColorSelector } = props;
  const { pickupInfoModel: info } = useCheckout();
  const { isSubmitted } = useStore().common.accordionModel.model.orderAndPickupStep;
  const chosen = vehicleColorOptions.find(({ label }) => label === info.vehicleColor);
  const choose = (label: string) => {
    info.vehicleColor = label;
    setShowColorSelector(null);
  };
  return (
    <Popover
      isOpen={showColorSelector === true}
      offset={4}
      onClose={() => setShowColorSelector(false)}
      onOpen={() => setShowColorSelector(true)}
      placement="bottom right"
      trigger={(trigger) => (
        <VehicleBox
          {...trigger}
          badge={<Fill color={chosen?.color} iconName="mobile-car-other-cta" />}
          isInvalid={Boolean(isSubmitted) && !info.vehicleColor}
          label="Vehicle Color"
          value={info.vehicleColor}
        />
      )}
    >
      <PopoverContent bg="role.card" p={2} width="252px">
        <HStack flexWrap="wrap" role="radiogroup">
          {vehicleColorOptions.map(({ label, color }) => (
            <Pressable
              key={label}
              accessibilityLabel={label}
              alignItems="center"
              aria-checked={label === info.vehicleColor}
              onPress={() => choose(label)}
              py={2}
              role="radio"
              space={1}
              width="33.33%"
            >
              <Fill
                color={color}
                iconName="mobile-car-other"
                isChosen={label === info.vehicleColor}
              />
              <Text color="role.text" fontSize={12} lineHeight={16}>
                {label}
              </Text>
            </Pressable>
          ))}
        </HStack>
      </PopoverContent>
    </Popover>
  );
});

interface FillProps {
  color?: string;
  /** Shown for the option "Other", which has no colour. */
  iconName: IconName;
  isChosen?: boolean;
}

const Fill = ({ color, iconName, isChosen }: FillProps) => (
  <Box
    alignItems="center"
    bg={isDrawn(color) ? undefined : (color as "#FFFFFF" | undefined)}
    borderColor="role.line"
    borderWidth={isDrawn(color) ? 0 : 1}
    boxSize="28px"
    justifyContent="center"
    rounded="full"
  >
    {isDrawn(color) && <BrandIcon height={28} iconName={iconName} width={28} />}
    {isChosen && (
      <Box bg="white" p="3px" position="absolute" rounded="full">
        <BrandIcon height={10} iconName="mobile-car-type-tick" width={10} />
      </Box>
    )}
  </Box>
);
