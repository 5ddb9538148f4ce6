import { toMoment } from "vornix/foundation/dates";

/** As the phone writes it: "12/3/2026". */
export const shortDate = (instant?: string) => toMoment(instant).toDate().toLocaleDateString();
