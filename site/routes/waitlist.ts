import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/wait-list": toCome("JoinWaitlist", { showJoinWaitListHeader: true }),
  "/wait-list/confirmation": toCome("JoinWaitlist", {
    showJoinWaitListConfirmationHeader: true,
  }),
  "/wait-list/edit-details": toCome("JoinWaitlist", { showJoinWaitListHeader: true }),
  "/wait-list/check-in": toCome("WaitListVisibility", { showWaitListVisibilityHeader: true }),
};
