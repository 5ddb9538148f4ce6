import moment from "moment";
import { t } from "vornix/foundation/texts";
import type { PrivateDining } from "../private-dining";
import { partySize } from "./request-body";

/** Returns what the brand calls private dining, judging by the path of its pages. */
function formType(path: string): string {
  if (path.includes("group")) return "group dining";
  return path.includes("events") ? "private events" : "private dining";
}

/** Reports to analytics that the server has accepted the request. */
export function reportSentRequest({ privateDiningModel: model, rootStore }: PrivateDining) {
  const { platformUtil } = rootStore;
  const { privateDiningURLPath: path, secondarySubscriptions: brands } = model;
  platformUtil.dispatchEvent("AnalyticsEvent", "Form Submit", { formType: formType(path) });
  if (!model.eclubOption) return;
  const code = model.appAttributes?.currentConceptCode?.toLowerCase() ?? "";
  const page = path.includes("group") ? "groupDining" : "privateDining";
  const signupChannel = t("privateDining.signup_source", `${code}_signup_${page}`);
  platformUtil.dispatchEvent("AnalyticsForm", "eClubOptinComplete", { brands, signupChannel });
}

/** Reports the request's details to analytics. */
export function reportAcceptedRequest(store: PrivateDining) {
  const { privateDiningModel: model, rootStore } = store;
  const day = moment(model.selectedDineInDate);
  rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "Private Dining Request Success", {
    date: day.format("YYYY-MM-DD"),
    day: day.format("dddd"),
    selectTime: model.selectedDineInTime,
    numberOfGuests: partySize(store),
    purpose: model.selectedPurpose,
    specialInstructions: model.specialRequests ?? "",
  });
}
