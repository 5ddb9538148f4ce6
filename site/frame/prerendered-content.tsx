import { useState } from "react";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";

/** What the page began with, below its header. It goes when the site is first drawn. */
const readPicture = () =>
  [...document.querySelectorAll("main > :not(.spoken-title)")]
    .map((part) => part.outerHTML)
    .join("");

/**
 * Leaves the page's first picture where it is until the services have told what to show there. A guest
 * who has moved on meanwhile sees that the next page is coming.
 */
export function PrerenderedContent({ isPassed }: { isPassed: boolean }) {
  const [picture] = useState(readPicture);
  if (!picture || isPassed) return <LoadingSpinner />;
  return (
    // biome-ignore lint/security/noDangerouslySetInnerHtml: the build has drawn it
    <div dangerouslySetInnerHTML={{ __html: picture }} style={{ display: "contents" }} />
  );
}
