import { BrandImage } from "vornix/widgets/brand/brand-image";

export const Building = ({ height = "100%" }: { height?: string }) => (
  <BrandImage
    alt=""
    bottom={0}
    fileName="join-eclub-building"
    height={height}
    left={0}
    position="absolute"
    resizeMode="cover"
    width="100%"
  />
);
