import type { Root } from "vornix/core/root";
import { PlatformType } from "vornix/foundation/platform-type";
import { t } from "vornix/foundation/texts";

/** Shown if a guest on one restaurant's waitlist wants to join another restaurant's. */
export function askToLeaveWaitlist({ appMessages, joinWaitlist, platformUtil }: Root) {
  const name = joinWaitlist?.joinWaitlistModel.restaurantName ?? "";
  if (platformUtil.PLATFORM_TYPE !== PlatformType.APP) {
    const reason = t(
      "text.locationsearch.joinwaitlist.error",
      `You are on our waitlist for ${name} Location. Please remove your name from that waitlist if you wish to add your name to the waitlist for any other Location.`,
      [name],
    );
    return appMessages.showError("", reason);
  }
  appMessages.showError(
    t(
      "text.changewaitlistpopup.title",
      `Changing the location will remove you from the current waitlist at ${name}.`,
      { location: name },
    ),
    t(
      "text.changewaitlistpopup.subtitle",
      "To leave the current waitlist, select CONTINUE and Leave the Line on the Confirmation page. ",
    ),
    null,
    {
      okBtnText: t("label.changewaitlistpopup.cta", "CONTINUE"),
      okBtnOnClick: () => platformUtil.navigateToRoute("/JoinWaitlist"),
      cancelBtnText: "CANCEL",
    },
  );
}
