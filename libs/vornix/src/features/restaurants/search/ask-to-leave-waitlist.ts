import type { Root } from "vornix/core/root";
import { t } from "vornix/foundation/texts";

/** A guest who waits at one restaurant wants to wait at another. */
export function askToLeaveWaitlist({ appMessages, joinWaitlist, platformUtil }: Root) {
  const name = joinWaitlist?.joinWaitlistModel.restaurantName ?? "";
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
