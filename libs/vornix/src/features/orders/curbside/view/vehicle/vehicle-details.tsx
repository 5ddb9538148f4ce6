import { observer } from "mobx-react-lite";
import { VehicleSVG } from "vornix/features/orders/vehicle/view/vehicle-svg";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useCurbside } from "../use-check-in";
import { VehicleSheet } from "./vehicle-sheet";

/** Returns a text such as "Arriving in an Orange Car". */
const arriving = (color: string, type: string) =>
  `Arriving in ${/^[aeiou]/i.test(color) ? "an" : "a"} ${color} ${type}`;

/** The guest's vehicle. Pressing it opens the sheet to change it. */
export const VehicleDetails = observer(function VehicleDetails() {
  const { curbsideModel: model } = useCurbside();
  const { vehicleColor: color, vehicleType: type } = model;
  return (
    <>
      <Pressable
        alignItems="center"
        bg="role.panel"
        direction="row"
        minHeight="64px"
        onPress={() => {
          model.vehicleOffCanvasShown = true;
        }}
        px={3}
        radiusValue={8}
        space={3}
        variant="borderRadiusValue"
      >
        <VehicleSVG color={color || "black"} type={type || "car"} />
        <Text color="role.heading" flex={1}>
          {color && type ? arriving(color, type) : "Please add vehicle details"}
        </Text>
        <Text color="secondary.300" fontWeight={500}>
          {color ? "Change" : "Add"}
        </Text>
      </Pressable>
      <VehicleSheet />
    </>
  );
});
