/*
 * Puts together the screen for the full line: location header, banner, table and footer, with the
 * success dialog on top. The parts read the visit through useVisit themselves, so little is passed
 * down as props; the footer gets this component's props unchanged, for its refresh button and
 * bottom padding.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { CheckinSuccessModal } from "../dialogs/check-in-dialogs";
import { useVisit } from "../use-visit";
import { WaitlistBanner } from "./waitlist-banner";
import { WaitlistFooter } from "./waitlist-footer";
import { WaitlistLocationHeader } from "./waitlist-location-header";
import { WaitlistTable } from "./waitlist-table";

export interface FullVisibilityProps {
  /** Loads the visit again. */
  refreshFunction: () => Promise<void>;
  /** The screen's bottom inset. */
  bottom?: number;
}

/** The view with the whole line and the guest's place in it. */
export const FullVisibility = observer(function FullVisibility(props: FullVisibilityProps) {
  const { platformUtil } = useStore();
  const { waitListVisibilityModel: model } = useVisit();
  // Reports the view after mounting, and not again when new data for the line re-renders it.
  useEffect(
    () => platformUtil.dispatchEvent("AnalyticsEvent", "fullWaitlistVisibility", {}),
    [platformUtil],
  );
  // Dismissing the dialog and pressing OK do the same thing. The flag lives in the model, not in
  // component state, so code outside this view can open the dialog.
  const closeSuccess = () => {
    model.showJoinWaitlistSuccessModal = false;
  };
  // Until the restaurant's details are there, the header gets an empty name instead of undefined,
  // as its prop is a required string.
  return (
    <Box flex={1}>
      <WaitlistLocationHeader
        btnLink={() => model.shareRestInfo(true)}
        locationName={model.restaurantDetails?.restaurantName ?? ""}
      />
      <WaitlistBanner />
      <WaitlistTable />
      <WaitlistFooter {...props} />
      <CheckinSuccessModal
        isOpen={model.showJoinWaitlistSuccessModal}
        onClose={closeSuccess}
        onOkPress={closeSuccess}
      />
    </Box>
  );
});
