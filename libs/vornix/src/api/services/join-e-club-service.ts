import { Service, wholeResponse } from "./service";

/** Joining and leaving the e-mail club. */
export class JoinEClubService extends Service {
  setJoinEclub(subscription: object) {
    return this.call("POST JOIN_ECLUB", {
      body: subscription,
      read: wholeResponse<{ guestAlreadySubscribed?: boolean }>,
    });
  }
}
