import type { ImageSection } from "vornix/foundation/brands/happy-hour-page";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVImage } from "vornix/widgets/kv/kv-image";

const places = { LEFT: "flex-start", RIGHT: "flex-end", CENTER: "center" } as const;

/** A decorative picture that lies over the page. */
export function StickyImage({ align, imageDetails }: ImageSection) {
  const { desktopFileName, mobileFileName, imageHeight, imageWidth } = imageDetails;
  return (
    <KVContainer alignSelf={places[align]} pointerEvents="none" position="absolute" top="946px">
      <KVImage
        alt=""
        fileName={useIsNarrow() ? mobileFileName : desktopFileName}
        height={imageHeight}
        width={imageWidth}
      />
    </KVContainer>
  );
}
