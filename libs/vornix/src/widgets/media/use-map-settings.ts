import { useStore } from "vornix/core/use-store";

/** Returns the settings of static maps. Call this from an observer. */
export function useMapSettings() {
  const configs = useStore().common.appAttributes?.configs;
  return {
    mapApiUrlPrefix: configs?.mapBoxStaticAPI,
    mapboxApiAccessToken: configs?.mapBoxAccessToken,
    mapMarkerColor: configs?.mapBoxMarkerColor,
  };
}
