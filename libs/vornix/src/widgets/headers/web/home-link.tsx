import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { BrandIcon } from "../../small/brand-icon";
import { LinkComp } from "../../tracking/link-comp";

/** Links the logo in a page's header to the site's home page. */
export const HomeLink = ({ children }: { children: ReactNode }) => (
  <LinkComp
    className="trackContent"
    dataLinkInfo="mobile header | logo link"
    href="/home"
    label={t("accessibility.link.page_header_logo", "Home")}
  >
    {children}
  </LinkComp>
);

export const logoSize = {
  height: { base: "50px", md: "57px" },
  width: { base: "166px", md: "190px" },
};

export const HomeLogo = () => (
  <HomeLink>
    <BrandIcon alt="brand-logo" fill="pageHeaderLogo" iconName="brand-logo" {...logoSize} />
  </HomeLink>
);
