import { BrandImage, type BrandImageProps } from "./brand-image";

/** A picture of the brand that fills the box around it, behind all that follows there. */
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
