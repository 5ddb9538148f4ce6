/** The group's own pages use these members. */
export interface OTAModelInterface {
  isForcedUpdateFromVersionMismatch: boolean;
  isForcedUpdateFromCodePush: boolean;
  currentApplicationVersionForForceUpdate: string;
  codePushUpdateMessage: string;
  shouldRetryCodePushUpdate: boolean;
  codePushProgress: { receivedBytes: number; totalBytes: number };
}
