import { TryAgain } from "vornix/widgets/small/try-again";

/** Shown if no visit could be opened. */
export const MissingVisit = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <TryAgain
    onTryAgain={onTryAgain}
    text="Please open the link in your text message once more, or ask the host."
    title="We can't find your place in line"
  />
);
