import { useStore } from "vornix/core/use-store";

/** What a static map needs of the servers' settings. An observer follows them. */
export function useMapSettings() {
  const configs = useStore().common.appAttributes?.configs;
  return {
    mapApiUrlPrefix: configs?.mapBoxStaticAPI,
    mapboxApiAccessToken: configs?.mapBoxAccessToken,
    mapMarkerColor: configs?.mapBoxMarkerColor,
  };
}
