import { observable } from "mobx";
import type { OTAModelInterface } from "./ota-model-interface";

/** The state of a required app update and of its download. */
export class OTAModel implements OTAModelInterface {
  @observable accessor isForcedUpdateFromVersionMismatch = false;
  @observable accessor isForcedUpdateFromCodePush = false;
  /** The app's version. Empty if it is unknown. */
  @observable accessor currentApplicationVersionForForceUpdate: string;
  @observable accessor codePushUpdateMessage = "";
  @observable accessor shouldRetryCodePushUpdate = false;
  @observable accessor codePushProgress = { receivedBytes: 0, totalBytes: 0 };

  constructor(applicationVersion = "") {
    this.currentApplicationVersionForForceUpdate = applicationVersion;
  }
}
