import moment from "moment";

/** Guests have to be 13. */
export const latestBirthday = (): Date => moment().subtract(13, "years").toDate();
