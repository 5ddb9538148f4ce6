import type { SystemAlert } from "../page-stores";
import type { User } from "./user";

/** The alert for the home screen, if there is one. Finding it raises the flag that shows it. */
export function raiseAlert(user: User, source: SystemAlert | null | undefined) {
  const { appSystemAlertMessage, appSystemAlertURL } = source ?? {};
  if (!appSystemAlertMessage) return null;
  if (!user.showHomeScreenAlert) user.showHomeScreenAlert = true;
  return { appSystemAlertMessage, appSystemAlertURL };
}
