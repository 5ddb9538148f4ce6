import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { TrackComp } from "../tracking/track-comp";

export interface Tracking {
  /** Reports presses of the confirm button to the app's analytics. */
  addTrackable?: boolean;
  /** The confirm button's name in analytics. */
  confirmCTADataInfo?: string;
}

/** The confirm button of a modal. */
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
