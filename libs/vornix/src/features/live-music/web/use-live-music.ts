import { useStore } from "vornix/core/use-store";
import type { LiveMusic } from "./live-music";

/** Live music, for widgets that only show once its store stands. */
export function useLiveMusic(): LiveMusic {
  const { liveMusic } = useStore();
  if (!liveMusic) throw new Error("This widget needs the store of live music");
  return liveMusic;
}

/** The act that plays at the chosen restaurant. */
export const useAct = () =>
  useLiveMusic().liveMusicModel.selectedRestaurantDetails?.liveMusics?.[0] ?? {};
