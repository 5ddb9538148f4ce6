import { BrandImage, type BrandImageProps } from "./brand-image";

/** A brand picture that fills its container, behind the content that follows. */
export const BrandBackdrop = (props: Pick<BrandImageProps, "fileName" | "resizeMode">) => (
  <BrandImage
    alt=""
    height="100%"
    left={0}
    position="absolute"
    resizeMode="cover"
    top={0}
    width="100%"
    {...props}
  />
);
