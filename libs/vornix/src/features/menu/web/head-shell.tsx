import type { AppAttributes } from "vornix/api/types/app-attributes";
import { MenuHead } from "vornix/features/restaurants/order-settings/web/menu-head";
import { OrderSettingsSkeleton } from "vornix/features/restaurants/order-settings/web/order-settings-skeleton";
import { isSwitchedOn } from "vornix/foundation/switches";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import { MenuBanner } from "../browse/header/menu-banner";
import { defaultMenuNumber } from "../default-menu";
import { PicksTab, TabLine } from "./top-tabs/tab-line";

export interface ShellProps {
  attributes?: Partial<AppAttributes> | null;
  /** May also be true for signed-in guests without a restaurant. */
  hasRestaurant: boolean;
}

interface HeadShellProps extends ShellProps {
  /** If false, narrow windows show no tabs. */
  hasTabs?: boolean;
}

/** The strip above the menu's pages until the stores have loaded. Renders without stores. */
export function HeadShell({ attributes, hasRestaurant, hasTabs = true }: HeadShellProps) {
  const { configs } = attributes ?? {};
  const isDefaultMenu = !hasRestaurant && Boolean(defaultMenuNumber(configs));
  const hasPicks = isSwitchedOn(configs?.enableMenuGridSmartRec);
  const isNarrow = useIsNarrow();
  const chooseRestaurant = useSiteLink("/locations/location-search");
  return (
    <Box borderBottomWidth={1} borderColor="categoryBoxBottom">
      <MenuHead
        banner={isDefaultMenu && <MenuBanner button={chooseRestaurant} />}
        settings={isNarrow && <OrderSettingsSkeleton />}
        tabs={(hasTabs || !isNarrow) && <TabLine picks={hasPicks && <PicksTab />} />}
      />
    </Box>
  );
}
