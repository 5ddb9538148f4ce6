import { observer } from "mobx-react-lite";
import { useState } from "react";
import { CommonHeader } from "vornix/features/header/web/common-header";
import { Header } from "vornix/features/header/web/header";
import type { HeaderProps } from "vornix/features/header/web/header-props";
import { specialHeader } from "vornix/features/header/web/special-header";
import { GlobalMessageBanner } from "vornix/widgets/headers/web/global-message-banner";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useRouter } from "vornix/widgets/hooks/use-router";

/** The global banner, and the header that the page's flags choose. */
export const SiteHeader = observer(function SiteHeader(props: HeaderProps) {
  const isNarrow = useIsNarrow();
  const page = useRouter();
  const [firstPage] = useState(page);
  // Only the first page's address opens the cart. Otherwise, a return to this address would open it
  // again.
  const openCartSlider = page === firstPage && page.query.opnSldr === "true";
  const flags = { openCartSlider, ...props };
  // The library's `Header` renders the common header in narrow windows only.
  const isOurs = !isNarrow && !specialHeader(flags, isNarrow);
  return (
    <>
      <GlobalMessageBanner />
      {isOurs && <CommonHeader {...flags} />}
      <Header {...flags} />
    </>
  );
});
