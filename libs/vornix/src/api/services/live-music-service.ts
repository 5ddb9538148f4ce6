import type { LiveMusicResponse } from "../types/live-music-types";
import { Service } from "./service";

export class LiveMusicService extends Service {
  getLiveMusicRestuarants() {
    return this.call<LiveMusicResponse>("GET LIVE_MUSIC_RESTAURANTS");
  }
}
