import { hasText, t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Image } from "vornix/ui/elements/image";
import { BrandImage } from "vornix/widgets/brand/brand-image";

const key = "reservation_img_mobile";

const filling = { height: "100%", resizeMode: "cover", width: "100%" } as const;

/** The picture above the form. A brand may have one on its server. */
export function ImageCarousel() {
  const address = hasText(key) ? t(key) : "";
  return (
    <Box bg="role.section" height={48}>
      {address ? (
        <Image alt={address} source={{ uri: address }} {...filling} />
      ) : (
        <BrandImage alt="hero-image" fileName="reservation-img" {...filling} />
      )}
    </Box>
  );
}
