import moment from "moment";
import { handle } from "vornix/foundation/handle";
import type { ContactUs } from "./contact-us";

export async function contactRequest({ contactUsModel: form, rootStore }: ContactUs) {
  const { common, platformUtil, user } = rootStore;
  const { restaurantNumber, corporationNumber, contactDetail } = form.location ?? {};
  if (!contactDetail) throw new Error("The restaurant has no address");
  const { street1, street2, city, country, countryCode, stateName, zipCode, stateCode } =
    contactDetail.address;
  return {
    feedback: form.feedbackType,
    comment: form.comment,
    dateOfVisit: dayOfVisit(form),
    timeOfVisit: form.timeOfVisit,
    chequeNum: form.checkOrConfirmationNumber,
    serverName: form.serverName,
    userDetail: {
      firstName: form.firstName,
      lastName: form.lastName,
      phoneNumber: form.phoneNumber,
      email: form.email,
    },
    restaurantNumber: String(restaurantNumber),
    corporationNumber,
    restaurantAddress: {
      street1,
      street2: street2 ?? "",
      city,
      country,
      countryCode,
      stateName,
      zipCode,
      stateCode,
    },
    ipAddress: await platformUtil.getIpAddress(),
    previousUrl: platformUtil.getPreviousURL(),
    userLoginStatus: user.isLoggedIn ? "LoggedIn" : "Anonymous",
    deviceType: platformUtil.getDeviceType(),
    kvReleaseVersion: platformUtil.getBuildVersion(),
    ...(await describeBrowser()),
    currentOrderId: common.orderID || "",
  };
}

/** Returns no data if the parser fails to load, so that the message is sent anyway. */
async function describeBrowser() {
  const [failure, parser] = await handle(import("ua-parser-js"));
  if (failure) return {};
  const { browser, device, os } = parser.default(globalThis.navigator?.userAgent ?? "");
  return {
    deviceModel: device.model,
    operatingSystem: os.name,
    osVersion: os.version,
    browserType: browser.name,
    browserVersion: browser.version,
  };
}

export const dayOfVisit = ({ dateOfVisit: day }: ContactUs["contactUsModel"]) =>
  day && moment(day).format("MM/DD/YYYY");
