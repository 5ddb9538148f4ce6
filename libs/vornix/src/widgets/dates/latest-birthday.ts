import moment from "moment";

/** Guests must be at least 13. */
export const latestBirthday = (): Date => moment().subtract(13, "years").toDate();
