import { observable } from "mobx";
import type { OTAModelInterface } from "./ota-model-interface";

/** What the update screen knows of a required update and its download. */
export class OTAModel implements OTAModelInterface {
  @observable accessor isForcedUpdateFromVersionMismatch = false;
  @observable accessor isForcedUpdateFromCodePush = false;
  /** The version that the check for a forced update asks about; empty where none is known. */
  @observable accessor currentApplicationVersionForForceUpdate: string;
  @observable accessor codePushUpdateMessage = "";
  @observable accessor shouldRetryCodePushUpdate = false;
  @observable accessor codePushProgress = { receivedBytes: 0, totalBytes: 0 };

  constructor(applicationVersion = "") {
    this.currentApplicationVersionForForceUpdate = applicationVersion;
  }
}
