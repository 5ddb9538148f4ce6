/*
 * Shows one picture over the whole screen and lets guests zoom, drag and dismiss it. The caller
 * owns the visibility: the overlay's back action, the close button and a downward swipe all end in
 * setIsVisible(false), and the overlay follows the visible prop. Picture measures the image and
 * gives its proportions to useZoom, which returns touch handlers and a transform.
 */
import { useEffect, useState } from "react";
import { Animated, Image, StyleSheet, useWindowDimensions, View } from "react-native";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Overlay } from "vornix/ui/overlay/overlay";
import { useOverlay } from "vornix/ui/overlay/overlay-context";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandIcon } from "../small/brand-icon";
import { useZoom } from "./use-zoom";

interface ImageViewProps {
  imageUrl: string;
  /** Describes the picture to screen readers. */
  name: string;
  visible: boolean;
  /** Called with false when the guest closes the picture. The caller must then clear `visible`. */
  setIsVisible: (isVisible: boolean) => void;
}

interface PictureProps {
  imageUrl: string;
  name: string;
  close: () => void;
}

function Picture({ imageUrl, name, close }: PictureProps) {
  // The overlay's progress drives the opacity of the whole dialog, so picture, ground and button
  // fade together.
  const { progress } = useOverlay();
  const { top } = useInsets();
  const frame = useWindowDimensions();
  // The ratio only limits how far the picture can be dragged. Until the size is known, a square is
  // assumed; the drawing itself relies on "contain".
  const [ratio, setRatio] = useState(1);
  const { handlers, transform } = useZoom({ frame, ratio, onSwipeDown: close });
  useEffect(() => {
    // A size of 0 by 0 would give NaN, so it falls back to 1.
    const read = (width: number, height: number) => setRatio(width / height || 1);
    // If measuring fails, the last ratio stays in use.
    if (imageUrl) Image.getSize(imageUrl, read, () => {});
  }, [imageUrl]);
  // The handlers sit on a view that doesn't move, and only the image inside it is transformed. The
  // button is a sibling of that view, so pressing it doesn't start a zoom gesture.
  return (
    <Animated.View
      aria-label={name}
      role="dialog"
      style={[styles.ground, { opacity: progress }]}
      tabIndex={-1}
    >
      <View {...handlers} style={styles.fill}>
        <Animated.Image
          resizeMode="contain"
          source={{ uri: imageUrl }}
          style={[styles.fill, { transform }]}
        />
      </View>
      <Pressable
        accessibilityLabel={t(
          "accessibility.button.image_view_component_close_button",
          "close screen",
        )}
        onPress={close}
        p={3}
        position="absolute"
        right={1}
        top={`${top + 4}px`}
      >
        <BrandIcon height={32} iconName="white-cross-new" width={32} />
      </Pressable>
    </Animated.View>
  );
}

/** Shows a picture over the whole screen, where guests can zoom it. */
export function ImageView({ imageUrl, name, visible, setIsVisible }: ImageViewProps) {
  const close = () => setIsVisible(false);
  return (
    <Overlay isOpen={visible} onBack={close}>
      <Picture close={close} imageUrl={imageUrl} name={name} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  ground: { backgroundColor: "#000000", flex: 1, overflow: "hidden" },
});
