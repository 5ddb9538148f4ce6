import type { SystemAlert } from "../page-stores";
import type { User } from "./user";

/** Returns the home screen's alert, or null. An alert also sets `showHomeScreenAlert`. */
export function raiseAlert(user: User, source: SystemAlert | null | undefined) {
  const { appSystemAlertMessage, appSystemAlertURL } = source ?? {};
  if (!appSystemAlertMessage) return null;
  if (!user.showHomeScreenAlert) user.showHomeScreenAlert = true;
  return { appSystemAlertMessage, appSystemAlertURL };
}
