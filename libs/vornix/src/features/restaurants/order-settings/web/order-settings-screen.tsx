import { Text, type TextProps } from "vornix/ui/elements/text";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface OrderSettingsScreenProps extends TextProps {
  isReadOnly: boolean;
  /** Without this callback, the setting is plain text. */
  onPress?: () => void;
  href?: string;
  /** The name of the press in the analytics reports. */
  trackedAs?: string;
}

/** One setting in the order settings bar. */
export function OrderSettingsScreen(props: OrderSettingsScreenProps) {
  const { href, isReadOnly, onPress, trackedAs, ...text } = props;
  const word = (
    <Text
      color={isReadOnly ? "black" : "orderSettingsTextColor"}
      underline={!isReadOnly}
      variant="orderSettingsText"
      {...text}
    />
  );
  if (!onPress) return word;
  return (
    <TrackComp dataLinkInfo={trackedAs ?? "order type and time | show time sidebar"}>
      <KVButton.Unstyled
        flexShrink={1}
        hitSlop={8}
        href={href}
        justifyContent="flex-start"
        minHeight="24px"
        onPress={onPress}
      >
        {word}
      </KVButton.Unstyled>
    </TrackComp>
  );
}
