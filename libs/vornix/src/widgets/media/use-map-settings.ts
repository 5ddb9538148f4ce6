import { useStore } from "vornix/core/use-store";

/** The settings of static maps, as loaded from the services. Call it from an observer. */
export function useMapSettings() {
  const configs = useStore().common.appAttributes?.configs;
  return {
    mapApiUrlPrefix: configs?.mapBoxStaticAPI,
    mapboxApiAccessToken: configs?.mapBoxAccessToken,
    mapMarkerColor: configs?.mapBoxMarkerColor,
  };
}
