import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface MapLocationMarkerProps {
  /** The restaurant's number in the list, from 1. */
  index: number;
  /** Whether the restaurant is highlighted in the list. */
  active?: boolean;
  isClosed?: boolean;
}

const sizeOf = (active = false) => (active ? { width: 48, height: 56 } : { width: 40, height: 50 });

/** The pin of a restaurant, with its number in the list. */
export const MapLocationMarker = ({ index, active, isClosed }: MapLocationMarkerProps) => (
  <Pin active={active} isClosed={isClosed}>
    <Text color="white" fontSize={active ? 15 : 13} fontWeight={600}>
      {String(index)}
    </Text>
  </Pin>
);

export const FavouriteLocationMarker = ({ active = false, isClosed }: MapLocationMarkerProps) => (
  <Pin active={active} isClosed={isClosed}>
    <BrandIcon
      active={active}
      alt=""
      fill="white"
      height={active ? 36 : 30}
      iconName="favourite-pin-fill"
      variant="favorite_pin_fill_brand_icon"
      width={active ? 28 : 20}
    />
  </Pin>
);

interface PinProps extends Omit<MapLocationMarkerProps, "index"> {
  children: React.ReactNode;
}

function Pin({ active, isClosed, children }: PinProps) {
  const { width, height } = sizeOf(active);
  return (
    <Center height={`${height}px`} width={`${width}px`}>
      <Box left={0} position="absolute" top={0}>
        <BrandIcon alt="" height={height} iconName="map-location-pin" width={width} />
      </Box>
      {/* Moves the content up, into the round part of the pin. */}
      <Center pb="14px">{children}</Center>
      {isClosed && (
        <Center bg="white" borderRadius={20} bottom="-18px" position="absolute" px={2} width="64px">
          <Text color="secondary.300" fontSize={active ? 14 : 12}>
            Closed
          </Text>
        </Center>
      )}
    </Center>
  );
}

/** The pin at the guest's position. Needs the location permission. */
export const MyLocationMarker = observer(function MyLocationMarker() {
  const { user } = useStore();
  if (!user.foregroundLocationPermissionGranted) return null;
  return (
    <Center height="85px" width="100px">
      <Box left={0} position="absolute" top={0}>
        <BrandIcon alt="" height={85} iconName="map-my-location-pin" width={100} />
      </Box>
      <Text color="white" fontSize={13} fontWeight={400} pb="4px">
        You are here
      </Text>
    </Center>
  );
});

/** The pin at the searched place. */
export const MapBluePin = () => (
  <Center accessibilityLabel="map-location-pin" boxSize="44px">
    <Box bg="secondary.300" borderRadius="full" inset={0} opacity={0.2} position="absolute" />
    <Box
      bg="secondary.300"
      borderColor="white"
      borderRadius="full"
      borderWidth={3}
      boxSize="20px"
      shadow={2}
    />
  </Center>
);
