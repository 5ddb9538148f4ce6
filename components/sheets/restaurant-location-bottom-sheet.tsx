import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { directionsLink } from "vornix/foundation/directions-link";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Text } from "vornix/ui/elements/text";
import { Map as StaticMap } from "vornix/widgets/media/map";
import { useMapSettings } from "vornix/widgets/media/use-map-settings";
import { DirectionsButton } from "vornix/widgets/sheets/directions-button";
import {
  BottomSheetModalWrapper,
  type BottomSheetModalWrapperProps,
} from "./bottom-sheet-modal-wrapper";

type Props = Pick<BottomSheetModalWrapperProps, "presentModalRef" | "closeModalRef"> & {
  /** Ignored: `closeModalRef` closes the sheet. */
  closeRestaurantLocationModal?: () => void;
};

/** Sample data, because the sheet doesn't get a restaurant yet. */
const sample = {
  name: "Times Square",
  address: "2 Times Square, New York, NY 10036",
  hours: "11:00 AM - 10:00 PM",
  latitude: 40.759333,
  longitude: -73.984667,
};

export const RestaurantLocationBottomSheet = observer(function RestaurantLocationBottomSheet({
  presentModalRef,
  closeModalRef,
}: Props) {
  const { platformUtil } = useStore();
  const mapSettings = useMapSettings();
  const content = (
    <Box>
      <Box height="180px">
        <StaticMap
          {...mapSettings}
          fromMobile
          latitude={sample.latitude}
          longitude={sample.longitude}
          zoom={15}
        />
      </Box>
      <Box p={5} space={4}>
        <Box space={1}>
          <Text fontSize={18}>{sample.name}</Text>
          <Text color="restuarantLocationBottomSheetLocationText">{sample.address}</Text>
        </Box>
        <Divider />
        <Box space={1}>
          <Text fontSize={16}>Today's Hours</Text>
          <Text color="restuarantLocationBottomSheetLocationText">{sample.hours}</Text>
        </Box>
        <DirectionsButton
          onPress={() =>
            platformUtil.openLink(directionsLink(platformUtil.platformDetails().os, sample))
          }
        >
          View Directions
        </DirectionsButton>
      </Box>
    </Box>
  );
  return (
    <BottomSheetModalWrapper
      backdropColor="restaurantLocationBottomSheetBackdropColor"
      closeModalRef={closeModalRef}
      handleComponent={null}
      presentModalRef={presentModalRef}
      renderContent={content}
      respectContentHeight
      sheetName={sample.name}
    />
  );
});
