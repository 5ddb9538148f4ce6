import { observer } from "mobx-react-lite";
import { CommonHeader } from "vornix/features/header/web/common-header";
import { Header } from "vornix/features/header/web/header";
import type { HeaderProps } from "vornix/features/header/web/header-props";
import { specialHeader } from "vornix/features/header/web/special-header";
import { GlobalMessageBanner } from "vornix/widgets/headers/web/global-message-banner";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { useRouter } from "vornix/widgets/hooks/use-router";

/** The global banner, and the header that the page's flags choose. */
export const SiteHeader = observer(function SiteHeader(props: HeaderProps) {
  const isMobile = useIsMobile();
  // By this address other pages lead to the cart.
  const flags = { openCartSlider: useRouter().query.opnSldr === "true", ...props };
  // The library has no common header for wide windows, where guests order as well.
  const isOurs = !isMobile && !specialHeader(flags, isMobile);
  return (
    <>
      <GlobalMessageBanner />
      {isOurs && <CommonHeader {...flags} />}
      <Header {...flags} />
    </>
  );
});
