import { HStack } from "vornix/ui/elements/stack";
import { Stage } from "../../../../../../../gallery/stage";
import { VehicleSVG } from "./vehicle-svg";

const colors = ["White", "Silver", "Black", "Grey", "Red", "Tan", "Blue", "Green", "Gold"];

export const Vehicles = () => (
  <Stage>
    {["Car", "SUV", "Truck", "Van", "Other"].map((type) => (
      <HStack key={type} bg="#F6F6F6" p={1}>
        {colors.map((color) => (
          <VehicleSVG key={color} color={color} type={type} />
        ))}
      </HStack>
    ))}
  </Stage>
);
