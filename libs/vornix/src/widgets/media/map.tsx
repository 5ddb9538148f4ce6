/*
 * Draws a map as a single static picture whose address encodes place, zoom, size and marker.
 * useMarker chooses between a store's marker picture and a coloured pin, staticMapAddress builds
 * the address from that, and the platform decides which image element shows it.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Image } from "vornix/ui/elements/image";
import { useToken } from "vornix/ui/style/use-token";
import { useIsNarrow } from "../hooks/use-is-narrow";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";
import { PlatformImage } from "./platform-image";
import { type MapView, mapHeight, staticMapAddress } from "./static-map-address";

interface MapProps extends MapView {
  /** Uses the map service's pin instead of a marker picture. */
  fromMobile?: boolean;
  /** The pin's colour on the web site, as six hexadecimal digits. */
  mapMarkerColor?: string;
  borderRadius?: number;
}

function useMarker({ fromMobile, mapMarkerColor }: MapProps) {
  const { menuList, joinWaitlist } = useStore();
  const isPhoneApp = useIsPhoneApp();
  const brandColor = useToken("colors", "secondary.300");
  const stores = [menuList, joinWaitlist] as ({ customMapMarker?: string } | null)[];
  // The first store with a non-empty marker wins, so the menu's goes before the waitlist's.
  const picture = stores.map((store) => store?.customMapMarker).find(Boolean);
  if (picture && !fromMobile) return picture;
  // The address needs the colour's digits without "#". If the theme lacks the colour, the string
  // is empty.
  if (isPhoneApp) return { label: "", color: brandColor?.replace("#", "") ?? "" };
  // The label is joined to the pin's name, which gives "pin-l-shop+4b0443" by default. An empty
  // colour also takes the default.
  return { label: "-shop", color: mapMarkerColor || "4b0443" };
}

function StaticMap(props: MapProps) {
  const { common } = useStore();
  const isPhoneApp = useIsPhoneApp();
  const isNarrow = useIsNarrow();
  const uri = staticMapAddress(props, { isNarrow, marker: useMarker(props) });
  const headers = { Referer: common.appAttributes?.productionURL ?? "" };
  // The web site draws the picture at the same height that the address asks for. In the app it
  // fills its parent, which therefore sets the size.
  if (!isPhoneApp)
    return (
      <PlatformImage
        alt="map"
        headers={headers}
        imageUri={uri}
        resizeMode="cover"
        style={{ borderRadius: 0, height: mapHeight(props, isNarrow), width: "100%" }}
      />
    );
  return (
    <Image
      alt="map"
      height="100%"
      radiusValue={props.borderRadius}
      resizeMode="cover"
      source={{ uri, headers }}
      variant="borderRadiusValue"
      width="100%"
    />
  );
}

/**
 * The hooks run within the observed render, so a change to the observable store values they read
 * draws the map again.
 */
const ObservedMap = observer(StaticMap);

export { ObservedMap as Map };
