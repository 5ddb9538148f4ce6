import { observer } from "mobx-react-lite";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { Text } from "vornix/ui/elements/text";
import { Menu, MenuItem } from "vornix/ui/overlay/menu";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { VehicleBox } from "./vehicle-box";
import type { ColorSelectorProps } from "./vehicle-color-menu";
import { vehicleIcon, vehicleTypeOptions } from "./vehicle-options";

/**
 * The choice of the car's type. Choosing one also opens the choice of the colour, unless
 * `showColorSelector` is null.
 */
export const VehicleTypeMenuComp = observer(function VehicleTypeMenuComp(
  props: ColorSelectorProps,
) {
  const { showColorSelector, setShowColorSelector } = props;
  const { pickupInfoModel: info } = useCheckout();
  const { isSubmitted } = useStore().common.accordionModel.model.orderAndPickupStep;
  const chosen = info.vehicleType;
  const choose = (label: string) => {
    info.vehicleType = label;
    if (showColorSelector === false) setShowColorSelector(true);
  };
  return (
    <Menu
      bg="role.card"
      minW="180px"
      trigger={(trigger) => (
        <VehicleBox
          {...trigger}
          badge={<VehicleIcon iconName={vehicleIcon(chosen || "Car")} />}
          isInvalid={Boolean(isSubmitted) && !chosen}
          label="Vehicle Type"
          value={chosen}
        />
      )}
    >
      {vehicleTypeOptions.map(({ label, iconName }) => (
        <MenuItem
          key={label}
          accessibilityLabel={label}
          alignItems="center"
          aria-selected={label === chosen}
          flexDirection="row"
          onPress={() => choose(label)}
          space={3}
        >
          <VehicleIcon iconName={iconName} />
          <Text color="role.text" flex={1} fontSize={16}>
            {label}
          </Text>
          {label === chosen && <BrandIcon height={14} iconName="mobile-car-type-tick" width={14} />}
        </MenuItem>
      ))}
    </Menu>
  );
});

const VehicleIcon = ({ iconName }: { iconName: IconName }) => (
  <BrandIcon height={24} iconName={iconName} width={24} />
);
