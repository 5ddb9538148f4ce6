import { hasText, t } from "vornix/foundation/texts";
import { PlatformImage, type PlatformImageProps } from "../../media/platform-image";
import { BrandIcon, type BrandIconProps } from "../../small/brand-icon";

const address = "brand_header_logo_url";

/** The logo at the address in the server's texts, or else the brand's icon. */
export function BrandHeaderLogo(props: BrandIconProps) {
  const imageUri = hasText(address) ? t(address) : "";
  if (!imageUri) return <BrandIcon {...props} />;
  const { iconName, ...image } = props;
  return (
    <PlatformImage {...(image as PlatformImageProps)} imageUri={imageUri} resizeMode="contain" />
  );
}
