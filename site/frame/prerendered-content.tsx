import { useState } from "react";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";

/** Copies the prerendered HTML below the header, before React replaces it. */
const readPicture = () =>
  [...document.querySelectorAll("main > :not(.spoken-title)")]
    .map((part) => part.outerHTML)
    .join("");

/** Shows the prerendered HTML, or a spinner if the page has none. */
export function PrerenderedContent({ isOtherPage }: { isOtherPage: boolean }) {
  const [picture] = useState(readPicture);
  if (!picture || isOtherPage) return <LoadingSpinner />;
  return (
    // biome-ignore lint/security/noDangerouslySetInnerHtml: the build has rendered this HTML
    <div dangerouslySetInnerHTML={{ __html: picture }} style={{ display: "contents" }} />
  );
}
