import { Path } from "react-native-svg";
import { vehicleDrawing } from "vornix/features/orders/curbside/vehicle-pictures";
import { Center } from "vornix/ui/elements/center";
import { Icon } from "vornix/ui/elements/icon";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

const paints: Record<string, `#${string}` | undefined> = {
  WHITE: "#FFFFFF",
  SILVER: "#f4f4f4",
  BLACK: "#000000",
  GREY: "#c2c2c2",
  RED: "#D6625B",
  TAN: "#eddfc7",
  BLUE: "#a3bae0",
  GREEN: "#99ce7e",
  GOLD: "#e8d277",
  ORANGE: "#f0a980",
  BROWN: "#c9a76e",
};

/** Returns the drawing's fill for a vehicle colour. */
export const getColorHex = (color?: string | null) =>
  paints[color?.toUpperCase() ?? ""] ?? "#000000";

interface VehicleSVGProps {
  /** The vehicle's colour and type, such as "Silver" and "SUV", in upper or lower case. */
  color?: string | null;
  type?: string | null;
}

/** A picture of the guest's vehicle. */
export function VehicleSVG({ color, type }: VehicleSVGProps) {
  const isApp = useIsPhoneApp();
  const drawing = vehicleDrawing(type);
  if (!isApp && color?.toUpperCase() === "OTHER")
    return <BrandIcon height={42} iconName="mobile-car-other" width={42} />;
  return (
    <Center
      accessibilityLabel="vehicle-type-car"
      bg="white"
      boxSize="42px"
      role="img"
      rounded="full"
    >
      {drawing && (
        <Icon
          height={`${drawing.height * 0.9}px`}
          viewBox={`0 0 38 ${drawing.height}`}
          width="34px"
        >
          <Path d={drawing.body} fill={getColorHex(color)} />
          <Path d={drawing.body + drawing.inside} fill="#4a4a4a" fillRule="evenodd" />
          <Path d={drawing.parts} fill="#4a4a4a" />
          <Path d={drawing.wheels} fill="#4a4a4a" fillRule="evenodd" />
        </Icon>
      )}
    </Center>
  );
}
