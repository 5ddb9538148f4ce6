import { observableRef, runInAction } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SessionDetails, UserProfile } from "vornix/api/types/user-types";
import type { SessionId } from "../common/session-id";

/** Holds the place of the analytics model until that one stands in `core/analytics`. */
export class AnalyticsModel {
  @observableRef accessor sessionIdData: SessionId | null | undefined;

  setSessionIdData(data: SessionId | null) {
    runInAction(() => {
      this.sessionIdData = data;
    });
  }

  setAppAttributes(_attributes: AppAttributes) {}
  setChangeErrorPageNameWithoutRD(_change: boolean) {}
  setSessionDetails(_details: SessionDetails) {}
  setUserDetails(_profile: UserProfile) {}
  dispatchOrderConfirmationAccCreat(..._details: (string | number | undefined)[]) {}
  processEClubEvent(_clubs: string[] | undefined, _signUpSource: string | undefined) {}
}
