import { useWaitlist } from "../../use-waitlist";
import { ChangeLocationAndPartyAlert } from "./change-location-and-party-alert";

interface LeaveAlertProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Asks for confirmation before the guest leaves the line. */
export function LeaveAlert({ isOpen, onClose }: LeaveAlertProps) {
  const waitlist = useWaitlist();
  function leave() {
    onClose();
    void waitlist.deleteWaitlist();
  }
  return (
    <ChangeLocationAndPartyAlert
      handleChange={leave}
      isLeavingQueueAlert
      isOpen={isOpen}
      onClose={onClose}
    />
  );
}
