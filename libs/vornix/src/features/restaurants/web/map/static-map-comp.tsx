import { observer } from "mobx-react-lite";
import { useMemo, useRef } from "react";
import type { View } from "react-native";
import type { Position } from "vornix/core/platform-util";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { type Coordinates, readPoint } from "vornix/foundation/location";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { PlatformImage } from "vornix/widgets/media/platform-image";
import { placeOf } from "../../search/map/place-of";
import { useShownRestaurants } from "../../search/shown-restaurants";
import { middleOfCountry, zoomOfCountry } from "./country";
import { sizeOnPhones } from "./map-of-country";
import { staticMapUrl } from "./static-map-url";
import { useBrowserEvents } from "./use-browser-events";

const touches = ["click", "wheel", "touchstart"];
const noTouches: string[] = [];

/** A static map of the restaurants. */
export const StaticMapComp = observer(function StaticMapComp() {
  const { common } = useStore();
  const box = useRef<View>(null);
  const address = usePictureAddress();
  useBrowserEvents(box, useIsPhoneApp() ? noTouches : touches, (event) => {
    event.preventDefault();
    common.mapModel.switchToInteractiveMap();
  });
  return (
    <Box ref={box} cursor="pointer" height="100%" width="100%">
      {address && (
        <Box height="100%" pointerEvents="none">
          <PlatformImage
            alt="map"
            headers={{ Referer: common.appAttributes?.productionURL ?? "" }}
            imageUri={address}
            resizeMode="cover"
            style={{ borderRadius: 0, height: "100%", width: "100%" }}
          />
        </Box>
      )}
    </Box>
  );
});

function usePictureAddress(): string | undefined {
  const isNarrow = useIsNarrow();
  const { common } = useStore();
  const menuList = useMenuList();
  const { initialDimensionOfWebMap: size } = menuList.orderSettingsModel;
  const shown = useShownRestaurants();
  const restaurants = useMemo(() => shown.flatMap((each) => placeOf(each) ?? []), [shown]);
  const own = useOwnPlace(restaurants.length > 0);
  const { mapStyle } = menuList;
  const { mapBoxAccessToken } = common.appAttributes?.configs ?? {};
  const colors = common.mapPinColors;
  // Resizing the window's width shouldn't request a new picture at each step.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  return useMemo(() => {
    const hasPins = own !== null || restaurants.length > 0;
    const wanted = isNarrow && !hasPins ? sizeOnPhones : size;
    if (!wanted || !mapStyle || !colors) return undefined;
    return staticMapUrl({
      accessToken: mapBoxAccessToken,
      centre: known(menuList.locationData) ?? middleOfCountry,
      colors,
      own,
      restaurants,
      size: wanted,
      style: mapStyle,
      zoom: zoomOfCountry(isNarrow),
    });
  }, [restaurants, own?.latitude, own?.longitude, mapStyle, mapBoxAccessToken, size?.height]);
}

/** Returns the position's coordinates, or null if they are unknown. */
function known(position?: Position | null): Coordinates | null {
  const { latitude, longitude } = readPoint(position?.coords);
  return latitude === undefined || longitude === undefined ? null : { latitude, longitude };
}

function useOwnPlace(hasRestaurants: boolean): Coordinates | null {
  const { user } = useStore();
  const { locationData, orderSettingsModel: settings } = useMenuList();
  if (!settings.showYouAreHere && hasRestaurants) return known(locationData);
  return user.foregroundLocationPermissionGranted ? known(user.currentUserLocation) : null;
}
