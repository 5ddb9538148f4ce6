import type { LiveMusicAnswer } from "../types/live-music-types";
import { Service } from "./service";

/** Restaurants with live music. */
export class LiveMusicService extends Service {
  getLiveMusicRestuarants() {
    return this.call<LiveMusicAnswer>("GET LIVE_MUSIC_RESTAURANTS");
  }
}
