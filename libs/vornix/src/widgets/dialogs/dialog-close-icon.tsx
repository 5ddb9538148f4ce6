import { Pressable } from "vornix/ui/elements/pressable";
import { BrandIcon } from "../small/brand-icon";
import { TrackComp } from "../tracking/track-comp";

interface DialogCloseIconProps {
  /** Names the dialog for analytics, if they want to know. */
  dialog?: string;
  iconName: string;
  onPress: () => void;
}

/** The cross in the corner of a dialog that a store opened. */
export function DialogCloseIcon({ dialog, iconName, onPress }: DialogCloseIconProps) {
  const cross = (
    <Pressable
      accessibilityLabel="Close"
      alignItems="center"
      boxSize="44px"
      justifyContent="center"
      onPress={onPress}
      position="absolute"
      right={1}
      top={1}
      zIndex={1}
    >
      <BrandIcon height={18} iconName={iconName} width={18} />
    </Pressable>
  );
  if (!dialog) return cross;
  return <TrackComp dataLinkInfo={`${dialog} | close icon`}>{cross}</TrackComp>;
}
