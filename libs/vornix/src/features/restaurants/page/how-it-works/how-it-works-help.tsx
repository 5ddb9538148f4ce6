import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { HowItWorksModal } from "./how-it-works-modal";

/** The help dialog of the waitlist's screens. */
export const HowItWorksHelp = observer(function HowItWorksHelp() {
  const { joinWaitlist, waitListVisibility } = useStore();
  const entry = joinWaitlist?.joinWaitlistModel;
  const visit = waitListVisibility?.waitListVisibilityModel;
  function close() {
    if (entry) entry.isHowItWoksModalOpen = false;
    if (visit) visit.showHelpModal = false;
  }
  return (
    <HowItWorksModal
      isOpen={Boolean(entry?.isHowItWoksModalOpen || visit?.showHelpModal)}
      onClose={close}
    />
  );
});
