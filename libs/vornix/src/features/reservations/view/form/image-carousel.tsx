import { hasText, t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Image } from "vornix/ui/elements/image";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

const filling = { height: "100%", resizeMode: "cover", width: "100%" } as const;

/** The picture at the top of the page. The services' texts can name the URL of another one. */
export function ImageCarousel() {
  const isPhoneApp = useIsPhoneApp();
  const isWide = !useIsNarrow() && !isPhoneApp;
  const [key, fileName] = isWide
    ? ["reservation_img_desktop", "reservation-wide-img"]
    : ["reservation_img_mobile", "reservation-img"];
  const address = hasText(key) ? t(key) : "";
  return (
    <Box bg="role.section" height={isPhoneApp ? 48 : { base: "152px", md: "228px" }}>
      {address ? (
        <Image alt={address} source={{ uri: address }} {...filling} />
      ) : (
        <BrandImage alt="" fileName={fileName} {...filling} />
      )}
    </Box>
  );
}
