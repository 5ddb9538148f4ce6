/*
 * Chooses between two ways to offer a document: a button in narrow windows, and a frame within the
 * page in others. The frame gets an icon on top that opens the same document in a new tab, but
 * only after it has loaded.
 */
import { useState } from "react";
import { Pressable } from "vornix/ui/elements/pressable";
import type { KitProps } from "vornix/ui/style/style-types";
import { useIsNarrow } from "../hooks/use-is-narrow";
import { BrandIcon } from "../small/brand-icon";
import { TrackComp } from "../tracking/track-comp";
import { KVButton } from "./kv-button";
import { KVContainer } from "./kv-container";

interface KVPDFViewerProps {
  pdfLink: string;
  height?: KitProps["height"];
  width?: KitProps["width"];
  /** The label of the button that replaces the document in narrow windows. */
  mobileCTA: { i18Key: string; defaultValue: string };
  /**
   * The label for tracking. The narrow button gets it as it is, the icon over the frame in lower
   * case.
   */
  dataLinkInfo?: string;
}

const inNewTab = { target: "_blank" };

/** Shows a PDF within the page. In narrow windows, shows only a button that opens the PDF. */
export function KVPDFViewer(props: KVPDFViewerProps) {
  const { pdfLink, height, width, mobileCTA, dataLinkInfo = "" } = props;
  // This hook stands above the early return, since React needs the same hooks in the same order
  // when the window changes between narrow and wide.
  const [isLoaded, setIsLoaded] = useState(false);
  if (useIsNarrow())
    return (
      <KVButton.Solid
        dataLinkInfo={dataLinkInfo}
        href={pdfLink}
        hrefAttrs={inNewTab}
        i18nKey={mobileCTA.i18Key}
        size="small"
      >
        {mobileCTA.defaultValue}
      </KVButton.Solid>
    );
  // The relative position makes this container the reference for the icon's `top` and `right`. The
  // part after "#" in the frame's address is read by the browser's PDF viewer, which may hide its
  // toolbar and fit the page; the icon's link goes without it.
  return (
    <KVContainer height={height} position="relative" width={width}>
      <iframe
        onLoad={() => setIsLoaded(true)}
        src={`${pdfLink}#toolbar=0&view=Fit`}
        style={{ border: 0, height: "100%", width: "100%" }}
        title={mobileCTA.defaultValue}
      />
      {isLoaded && (
        <TrackComp className="trackContent" dataLinkInfo={dataLinkInfo.toLowerCase()}>
          <Pressable
            accessibilityLabel="Open in a new tab"
            // Keeps the icon visible on a dark document.
            bg="surface.background.WhiteFill"
            boxSize={12}
            href={pdfLink}
            hrefAttrs={inNewTab}
            p={2}
            position="absolute"
            right={4}
            role="link"
            rounded="md"
            top={4}
            zIndex={1}
          >
            <BrandIcon alt="" height="100%" iconName="pdf-expand" width="100%" />
          </Pressable>
        </TrackComp>
      )}
    </KVContainer>
  );
}
