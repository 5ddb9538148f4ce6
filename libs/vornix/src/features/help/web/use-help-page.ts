import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import type { ContactUs } from "./contact-us";

/** Gives a help page its store, and tells analytics that the guest is there. */
export function useHelpPage(name: string): ContactUs {
  const { common, contactUs, user } = useStore();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page is told once
  useEffect(() => {
    const pageName = `${common.appAttributes?.concept.conceptCode}|${name}`;
    user.analyticsModel.setPageAnalyticsDetails({ pageName, pageType: pageName });
  }, []);
  if (!contactUs) throw new Error("The help pages need their store");
  return contactUs;
}
