import { observer } from "mobx-react-lite";
import { ImageBackground, type ImageBackgroundProps, StyleSheet } from "react-native";
import { useBrandPicture } from "./use-brand-picture";

interface BrandBgImageProps extends Omit<ImageBackgroundProps, "source"> {
  fileName: string;
}

/** A picture of the brand behind the children. Without the picture, they are left out as well. */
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

/** A packed picture would keep its own size. */
const styles = StyleSheet.create({ fill: { height: "100%", width: "100%" } });
