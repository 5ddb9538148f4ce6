import type { IconName } from "vornix/assets/icon-names";
import { IconButton } from "../small/icon-button";
import { TrackComp } from "../tracking/track-comp";

interface DialogCloseIconProps {
  /** The dialog's name in the app's analytics. Without a name, presses aren't reported. */
  dialog?: string;
  iconName: IconName;
  onPress: () => void;
}

export function DialogCloseIcon({ dialog, iconName, onPress }: DialogCloseIconProps) {
  const cross = (
    <IconButton
      iconName={iconName}
      iconSize={18}
      label="Close"
      onPress={onPress}
      position="absolute"
      right={1}
      top={1}
      zIndex={1}
    />
  );
  if (!dialog) return cross;
  return <TrackComp dataLinkInfo={`${dialog} | close icon`}>{cross}</TrackComp>;
}
