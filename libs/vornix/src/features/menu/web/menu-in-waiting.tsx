import type { AppAttributes } from "vornix/api/types/app-attributes";
import { MenuHead } from "vornix/features/restaurants/order-settings/web/menu-head";
import { OrderSettingsSkeleton } from "vornix/features/restaurants/order-settings/web/order-settings-skeleton";
import { BRAND_RULE_TABLE } from "vornix/foundation/brands/rule-table";
import { isSwitchedOn } from "vornix/foundation/switches";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { Skeleton } from "vornix/widgets/small/skeleton";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import { MenuBanner } from "../browse/header/menu-banner";
import { defaultMenuNumber } from "../default-menu";
import { HeroPicture } from "./listing/hero-picture";
import { PdfMenuRow } from "./pdf-menu-row";
import { PicksTab, TabLine } from "./top-tabs/tab-line";

interface MenuInWaitingProps {
  attributes?: Partial<AppAttributes> | null;
  /** Its details may still be on their way. */
  hasRestaurant: boolean;
}

/** The menu's page before its dishes and the stores are there. Its links work already. */
export function MenuInWaiting({ attributes, hasRestaurant }: MenuInWaitingProps) {
  const { configs, heroMedia, mobileHeroMedia } = attributes ?? {};
  const isDefaultMenu = !hasRestaurant && Boolean(defaultMenuNumber(configs));
  const hasPicks = isSwitchedOn(configs?.enableMenuGridSmartRec);
  const isNarrow = useIsNarrow();
  const [hero] = (heroMedia && mobileHeroMedia && (isNarrow ? mobileHeroMedia : heroMedia)) ?? [];
  const hasPdfMenu =
    hasRestaurant && BRAND_RULE_TABLE[attributes?.currentConceptCode ?? ""]?.showPDFMenu;
  const chooseRestaurant = useSiteLink("/locations/location-search");
  return (
    <Box bg="menuListingContainerBG" flex={1}>
      {isNarrow && hasPdfMenu && <PdfMenuRow />}
      <Box borderBottomWidth={1} borderColor="categoryBoxBottom">
        <MenuHead
          banner={isDefaultMenu && <MenuBanner button={chooseRestaurant} />}
          settings={isNarrow && <OrderSettingsSkeleton />}
          tabs={<TabLine picks={hasPicks && <PicksTab />} />}
        />
      </Box>
      {hero && <HeroPicture {...hero} width="100%" />}
      <Box accessibilityLabel="The menu is loading" role="progressbar">
        <Box alignItems="center" pt={{ base: 24, md: 32 }}>
          <Skeleton height={7} rounded="sm" width="180px" />
        </Box>
      </Box>
    </Box>
  );
}
