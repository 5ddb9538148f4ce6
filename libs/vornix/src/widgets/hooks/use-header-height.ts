import { useOptionalStore } from "vornix/core/use-store";
import { useIsNarrow } from "./use-is-narrow";

/** How tall the web page's header is, without the banner above it. */
export const headerHeightByBreakpoint = { base: "77px", md: "91px" } as const;

/**
 * The height of the web page's header with the banner above it, such as "77px". A component
 * wrapped in `observer` follows the banner.
 */
export function useHeaderHeight(): string {
  const common = useOptionalStore()?.common;
  const { base, md } = headerHeightByBreakpoint;
  const header = Number.parseInt(useIsNarrow() ? base : md, 10);
  const banner = common?.shouldShowGlobalBanner ? (common.globalBannerHeight ?? 0) : 0;
  return `${header + banner}px`;
}

/**
 * Whether a banner is still to come above the header, which then reaches further down. For an
 * observer that scrolls something to below it.
 */
export function useIsBannerComing(): boolean {
  const common = useOptionalStore()?.common;
  return Boolean(common?.shouldShowGlobalBanner && !common.globalBannerHeight);
}
