import { useEffect } from "react";
import { getEnvProps } from "vornix/foundation/environment";
import type { Found } from "../router/find-page";

/** Tells the guest's tabs and bookmarks apart. */
export function useTitle(found: Found | null) {
  const { title } = found?.page.options ?? { title: "Page Not Found" };
  const own = typeof title === "function" && found ? title(found) : title;
  useEffect(() => {
    document.title = `${own} | ${getEnvProps().APP_NAME}`;
  }, [own]);
}
