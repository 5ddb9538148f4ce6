import { useStore } from "vornix/core/use-store";
import type { LiveMusic } from "./live-music";

/** Throws on a page without the live music's store. */
export function useLiveMusic(): LiveMusic {
  const { liveMusic } = useStore();
  if (!liveMusic) throw new Error("This widget needs the store of live music");
  return liveMusic;
}

/** Returns the first act at the selected restaurant, or an empty record. */
export const useAct = () =>
  useLiveMusic().liveMusicModel.selectedRestaurantDetails?.liveMusics?.[0] ?? {};
