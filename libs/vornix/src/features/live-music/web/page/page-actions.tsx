import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVCTAWithIconAndText } from "vornix/widgets/kv/kv-cta-with-icon-and-text";
import { KVDivider } from "vornix/widgets/kv/kv-divider";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { useLiveMusic } from "../use-live-music";

/** "vertical" places the icon above its text, "horizontal" beside it. */
type Direction = "vertical" | "horizontal";

interface DownloadPDFProps {
  pdfLink: string;
  direction: Direction;
}

export const DownloadPDF = ({ pdfLink, direction }: DownloadPDFProps) => (
  <KVCTAWithIconAndText
    alt=""
    ctaName={t("label.live_music.download_event_calendar_cta", "Download Event Calendar")}
    dataLinkInfo="download-calendar-cta"
    direction={direction}
    hideHoverEffect
    href={pdfLink}
    hrefAttrs={{ target: "_blank", download: pdfLink.slice(pdfLink.lastIndexOf("/") + 1) }}
    iconName="download-icon"
    width={{ base: "110px", md: "97px" }}
  />
);

interface PageActionsProps {
  /** The calendar's URL. Without it, there is no download button. */
  pdfLink?: string;
  direction: Direction;
}

/** Buttons to share the page and to download the calendar. */
export function PageActions({ pdfLink, direction }: PageActionsProps) {
  const store = useLiveMusic();
  const isStacked = direction === "vertical";
  const gap = <KVSpacer orientation="vertical" size={isStacked ? "lg" : "md"} />;
  return (
    <KVContainer direction="horizontal" halign="center" valign="center">
      <KVCTAWithIconAndText
        alt=""
        ctaName={t("label.live_music.share_calendar_cta", "Share Page")}
        dataLinkInfo="share-page-cta"
        direction={direction}
        iconName="share-icon"
        onPress={() => store.sharePage()}
      />
      {pdfLink ? (
        <>
          {gap}
          <Box alignSelf="stretch" justifyContent="center">
            <KVDivider
              color="light.175"
              height={isStacked ? "50%" : "100%"}
              orientation="vertical"
              size={1}
            />
          </Box>
          {gap}
          <DownloadPDF direction={direction} pdfLink={pdfLink} />
        </>
      ) : null}
    </KVContainer>
  );
}
