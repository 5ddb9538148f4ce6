import { observable } from "mobx";
import { actionWrite } from "../action-write";
import type { OTAModelInterface } from "./ota-model-interface";

/** What the update screen knows of a required update and its download. */
export class OTAModel implements OTAModelInterface {
  @actionWrite @observable accessor isForcedUpdateFromVersionMismatch = false;
  @actionWrite @observable accessor isForcedUpdateFromCodePush = false;
  /** The version that the check for a forced update asks about; empty where none is known. */
  @actionWrite @observable accessor currentApplicationVersionForForceUpdate: string;
  @actionWrite @observable accessor codePushUpdateMessage = "";
  @actionWrite @observable accessor shouldRetryCodePushUpdate = false;
  @actionWrite @observable accessor codePushProgress = { receivedBytes: 0, totalBytes: 0 };

  constructor(applicationVersion = "") {
    this.currentApplicationVersionForForceUpdate = applicationVersion;
  }
}
