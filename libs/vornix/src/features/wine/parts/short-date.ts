import { toMoment } from "vornix/foundation/dates";

/** Formats a date as the phone does, such as "12/3/2026". */
export const shortDate = (instant?: string) => toMoment(instant).toDate().toLocaleDateString();
