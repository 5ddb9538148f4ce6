import { observer } from "mobx-react-lite";
import { DefaultMenuBanner } from "vornix/features/menu/browse/header/menu-banners";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { PDFMenuButton } from "vornix/features/menu/web/pdf-menu-button";
import { TopTabs } from "vornix/features/menu/web/top-tabs/top-tabs";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { OnlineOrderingIsNotAvailableBanner } from "./online-ordering-is-not-available-banner";
import { OrderSettingsBar } from "./order-settings-bar";

interface TopTabsAndOrderSettingsProps {
  /** The page of a dish says "menu-details": there, narrow windows have no tabs. */
  from?: string;
}

/** The strip above the menu's pages: its tabs, and what the order is like. */
export const TopTabsAndOrderSettings = observer(function TopTabsAndOrderSettings({
  from,
}: TopTabsAndOrderSettingsProps) {
  const { menuListModel, orderSettingsModel } = useMenuList();
  const isMobile = useIsMobile();
  const hasTabs = !orderSettingsModel.isDineInEnabled;
  const hasDefaultMenu =
    !orderSettingsModel.currentRestaurantId && menuListModel.isDefaultMenuSupported;
  return (
    <Box borderBottomWidth={1} borderColor="categoryBoxBottom">
      <OnlineOrderingIsNotAvailableBanner />
      {isMobile ? (
        <Box bg="orderSettingsMobileBgColor" borderColor="orderSettingsBorder" borderTopWidth={1}>
          {hasDefaultMenu ? <DefaultMenuBanner /> : <OrderSettingsBar />}
          <Divider bg="orderSettingsBorder" />
          {hasTabs && from !== "menu-details" && <TopTabs />}
        </Box>
      ) : (
        <Box bg="desktopTopTabsBG" overflow="hidden">
          <BrandBackdrop fileName="order-settings-bg-texture-two" resizeMode="repeat" />
          {hasDefaultMenu && <DefaultMenuBanner />}
          {/* In windows as wide as a tablet, the order may need a line of its own. */}
          <HStack alignItems="center" columnGap={4} flexWrap="wrap" minHeight="64px" px={4}>
            {hasTabs && <TopTabs />}
            <HStack alignItems="center" flexGrow={1} justifyContent="flex-end" space={4}>
              {menuListModel.showPDFMenuDesktop && (
                <PDFMenuButton buttonText="VIEW FULL PDF MENU" />
              )}
              {!hasDefaultMenu && <OrderSettingsBar />}
            </HStack>
          </HStack>
        </Box>
      )}
    </Box>
  );
});
