import type { HappyHourDetails } from "vornix/api/types/happy-hour-types";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { KVBgImage } from "vornix/widgets/kv/kv-bg-image";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { HtmlComp } from "vornix/widgets/media/html-comp";

const wholeBanner = { height: "100%", justifyContent: "center" } as const;

/** The picture at the top of the page, with the restaurant's text on it if there is one. */
export function HeroBanner(header: NonNullable<HappyHourDetails["header"]>) {
  const { smallImageUrl, largeImageUrl, headerText } = header;
  const picture = useIsNarrow() ? smallImageUrl : largeImageUrl;
  return (
    <KVContainer aspectRatio={683 / 211} width="100%">
      <KVBgImage URI={picture} alt="Hero Banner" containerStyle={wholeBanner}>
        {headerText ? <HtmlComp innerHtml={headerText} /> : null}
      </KVBgImage>
    </KVContainer>
  );
}
