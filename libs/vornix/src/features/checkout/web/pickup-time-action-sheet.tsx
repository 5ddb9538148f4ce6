import { PickupTimeActionSheet as TimeSheet } from "../view/time-sheet/pickup-time-action-sheet";
import { SiteScheduledTime } from "./site-scheduled-time";

/** The sheet for the order's time, with the site's fields. */
export const PickupTimeActionSheet = () => <TimeSheet Fields={SiteScheduledTime} />;
