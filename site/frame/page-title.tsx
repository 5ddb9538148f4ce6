import { useEffect } from "react";
import { getEnvProps } from "vornix/foundation/environment";
import type { Found } from "../router/find-page";

/**
 * Sets the document's title, and renders the page's title as a heading for screen readers.
 * `site.css` hides that heading if the page has an `h1` of its own.
 */
export function PageTitle({ of: found }: { of: Found | null }) {
  const title = found ? titleOf(found) : "Page Not Found";
  useEffect(() => {
    document.title = `${title} | ${getEnvProps().APP_NAME}`;
  }, [title]);
  return <h1 className="spoken-title">{title}</h1>;
}

function titleOf(found: Found) {
  const { title } = found.page.options;
  return typeof title === "function" ? title(found) : title;
}
