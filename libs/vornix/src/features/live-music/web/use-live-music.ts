import { useStore } from "vornix/core/use-store";
import type { LiveMusic } from "./live-music";

/** Returns the live music store. The page must have created it before it renders its widgets. */
export function useLiveMusic(): LiveMusic {
  const { liveMusic } = useStore();
  if (!liveMusic) throw new Error("This widget needs the store of live music");
  return liveMusic;
}

/** Returns the act that plays at the selected restaurant. */
export const useAct = () =>
  useLiveMusic().liveMusicModel.selectedRestaurantDetails?.liveMusics?.[0] ?? {};
