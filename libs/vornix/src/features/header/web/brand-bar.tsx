import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { HomeLink } from "vornix/widgets/headers/web/home-link";
import { PageBar } from "vornix/widgets/headers/web/page-bar";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface BrandBarProps {
  brand: string;
  ground?: string;
  left?: ReactNode;
  right?: ReactNode;
}

/** The bar of the common header. It needs no stores. */
export const BrandBar = ({ brand, ...bar }: BrandBarProps) => (
  <PageBar bg="headerBackgroundTop" borderBottomWidth={1} variant="brandHeaderDesktop" {...bar}>
    <HomeLink>
      {/* Leaves room for the buttons on narrow phones. */}
      <Box maxWidth="calc(100vw - 224px)" variant="brandLogoMobileDimensions">
        <BrandIcon
          alt={brand}
          height="100%"
          fill="pageHeaderLogo"
          iconName="brand-logo"
          width="100%"
        />
      </Box>
    </HomeLink>
  </PageBar>
);
