import { observer } from "mobx-react-lite";
import { lazy, Suspense } from "react";
import { useStore } from "vornix/core/use-store";
import { CommonHeader } from "vornix/features/header/web/common-header";
import { Header } from "vornix/features/header/web/header";
import type { HeaderProps } from "vornix/features/header/web/header-props";
import { specialHeader } from "vornix/features/header/web/special-header";
import { Box } from "vornix/ui/elements/box";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { useRouter } from "vornix/widgets/hooks/use-router";

/** Few brands have something to announce, and reading its HTML takes much code. */
const GlobalMessageBanner = lazy(async () => ({
  default: (await import("vornix/widgets/headers/web/global-message-banner")).GlobalMessageBanner,
}));

/** The global banner, and the header that the page's flags choose. */
export const SiteHeader = observer(function SiteHeader(props: HeaderProps) {
  const { common } = useStore();
  const isMobile = useIsMobile();
  // By this address other pages lead to the cart.
  const flags = { openCartSlider: useRouter().query.opnSldr === "true", ...props };
  // The library has no common header for wide windows, where guests order as well.
  const isOurs = !isMobile && !specialHeader(flags, isMobile);
  return (
    <>
      {common.shouldShowGlobalBanner && (
        <Suspense fallback={<Box bg="globalBannerBg" height="34px" />}>
          <GlobalMessageBanner />
        </Suspense>
      )}
      {isOurs && <CommonHeader {...flags} />}
      <Header {...flags} />
    </>
  );
});
