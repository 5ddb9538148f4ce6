import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { TrackComp } from "../tracking/track-comp";

export interface Tracking {
  /** Reports the press of the confirming button to analytics. */
  addTrackable?: boolean;
  /** The name under which it is reported. */
  confirmCTADataInfo?: string;
}

/** The confirming button of a modal, which analytics may want to know of. */
export function TrackedButton({
  addTrackable,
  confirmCTADataInfo = "",
  ...button
}: PressableProps & Tracking) {
  if (!addTrackable) return <Button {...button} />;
  return (
    <TrackComp dataLinkInfo={confirmCTADataInfo}>
      <Button {...button} />
    </TrackComp>
  );
}
