import { observer } from "mobx-react-lite";
import { ImageBackground, type ImageBackgroundProps, StyleSheet } from "react-native";
import { useBrandPicture } from "./use-brand-picture";

interface BrandBgImageProps extends Omit<ImageBackgroundProps, "source"> {
  fileName: string;
}

/**
 * A brand picture behind its children. If the brand lacks the picture, the children aren't
 * rendered.
 */
export const BrandBgImage = observer(function BrandBgImage({
  fileName,
  imageStyle,
  ...background
}: BrandBgImageProps) {
  const picture = useBrandPicture(fileName);
  if (!picture) return null;
  return (
    <ImageBackground {...background} imageStyle={[styles.fill, imageStyle]} source={picture} />
  );
});

/** Without this, pictures from the app's bundle keep their own size. */
const styles = StyleSheet.create({ fill: { height: "100%", width: "100%" } });
