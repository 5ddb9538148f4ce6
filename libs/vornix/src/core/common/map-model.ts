import { action, observable } from "mobx";
import { actionWrite } from "../action-write";
import { persisted } from "../persistence/persisted";
import type { PlatformUtil } from "../platform-util";
import type { MapModelInterface } from "./map-model-interface";

/** Whether the map of the restaurant search is interactive or a picture. */
export class MapModel implements MapModelInterface {
  @persisted @observable accessor _showInteractiveMap = false;

  constructor(readonly platformUtil: PlatformUtil) {}

  get showInteractiveMap() {
    return this._showInteractiveMap;
  }

  @actionWrite set showInteractiveMap(show: boolean) {
    this._showInteractiveMap = show;
  }

  @action switchToInteractiveMap() {
    this._showInteractiveMap = true;
    this.platformUtil.dispatchEvent("AnalyticsEvent", "map image interaction", {});
  }
}
