import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/wait-list": toCome("JoinWaitlist"),
  "/wait-list/confirmation": toCome("JoinWaitlist"),
  "/wait-list/edit-details": toCome("JoinWaitlist"),
  "/wait-list/check-in": toCome("WaitListVisibility"),
};
