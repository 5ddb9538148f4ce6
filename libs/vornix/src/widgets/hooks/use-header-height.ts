import { useOptionalStore } from "vornix/core/use-store";
import { useIsNarrow } from "./use-is-narrow";

/** The height of the web page's header without the banner above it. */
export const headerHeightByBreakpoint = { base: "77px", md: "91px" } as const;

/**
 * Returns the height of the web page's header including the banner above it, such as "77px". Call
 * this from an observer.
 */
export function useHeaderHeight(): string {
  const common = useOptionalStore()?.common;
  const { base, md } = headerHeightByBreakpoint;
  const header = Number.parseInt(useIsNarrow() ? base : md, 10);
  const banner = common?.shouldShowGlobalBanner ? (common.globalBannerHeight ?? 0) : 0;
  return `${header + banner}px`;
}

/**
 * True while a banner is shown above the header but hasn't been measured yet. Call this from an
 * observer.
 */
export function useIsBannerPending(): boolean {
  const common = useOptionalStore()?.common;
  return Boolean(common?.shouldShowGlobalBanner && !common.globalBannerHeight);
}
