import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import type { ContactUs } from "./contact-us";

/** Returns the store of the help pages, and sets the page's name for analytics. */
export function useHelpPage(name: string): ContactUs {
  const { common, contactUs, user } = useStore();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, when the page opens
  useEffect(() => {
    const pageName = `${common.appAttributes?.concept.conceptCode}|${name}`;
    user.analyticsModel.setPageAnalyticsDetails({ pageName, pageType: pageName });
  }, []);
  if (!contactUs) throw new Error("The help pages need their store");
  return contactUs;
}
