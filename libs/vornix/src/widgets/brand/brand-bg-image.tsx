import { observer } from "mobx-react-lite";
import { ImageBackground, type ImageBackgroundProps } from "react-native";
import { useBrandPicture } from "./use-brand-picture";

export interface BrandBgImageProps extends Omit<ImageBackgroundProps, "source"> {
  fileName: string;
}

/** A picture of the brand behind the children. Without the picture, they are left out as well. */
export const BrandBgImage = observer(function BrandBgImage({
  fileName,
  ...background
}: BrandBgImageProps) {
  const picture = useBrandPicture(fileName);
  return picture && <ImageBackground {...background} source={picture} />;
});
