import { BRAND_RULE_TABLE } from "vornix/foundation/brands/rule-table";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { Skeleton } from "vornix/widgets/small/skeleton";
import { HeadShell, type ShellProps } from "./head-shell";
import { PrerenderedHero } from "./listing/hero-picture";
import { PdfMenuRow } from "./pdf-menu-row";

/** Stands in for the menu's page while it loads. Renders without stores. */
export function MenuShell({ attributes, hasRestaurant }: ShellProps) {
  const isNarrow = useIsNarrow();
  const hasPdfMenu =
    hasRestaurant && BRAND_RULE_TABLE[attributes?.currentConceptCode ?? ""]?.showPDFMenu;
  return (
    <Box bg="menuListingContainerBG" flex={1}>
      {isNarrow && hasPdfMenu && <PdfMenuRow />}
      <HeadShell attributes={attributes} hasRestaurant={hasRestaurant} />
      <PrerenderedHero attributes={attributes} />
      <Box accessibilityLabel="The menu is loading" role="progressbar">
        <Box alignItems="center" pt={{ base: 24, md: 32 }}>
          <Skeleton height={7} rounded="sm" width="180px" />
        </Box>
      </Box>
    </Box>
  );
}
