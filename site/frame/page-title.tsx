import { useEffect } from "react";
import { getEnvProps } from "vornix/foundation/environment";
import type { Found } from "../router/find-page";

/**
 * Names the page in the browser's tabs, history and bookmarks, and as its first heading. That one is
 * for screen readers, and gives way to a title that the page itself shows.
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
