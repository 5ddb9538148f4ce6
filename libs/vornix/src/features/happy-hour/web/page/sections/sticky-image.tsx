import type { ImageSection } from "vornix/foundation/brands/happy-hour-page";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVImage } from "vornix/widgets/kv/kv-image";

const places = { LEFT: "flex-start", RIGHT: "flex-end", CENTER: "center" } as const;

/** A decoration that lies over the page, far enough down to pass the banners. */
export const StickyImage = ({ align, imageDetails }: ImageSection) => (
  <KVContainer alignSelf={places[align]} pointerEvents="none" position="absolute" top="946px">
    <KVImage
      alt=""
      fileNameDesktop={imageDetails.desktopFileName}
      fileNameMobile={imageDetails.mobileFileName}
      height={imageDetails.imageHeight}
      width={imageDetails.imageWidth}
    />
  </KVContainer>
);
