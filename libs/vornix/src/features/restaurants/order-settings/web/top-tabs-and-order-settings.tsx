import { observer } from "mobx-react-lite";
import { DefaultMenuBanner } from "vornix/features/menu/browse/header/menu-banners";
import { PDFMenuButton } from "vornix/features/menu/web/pdf-menu-button";
import { TopTabs } from "vornix/features/menu/web/top-tabs/top-tabs";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { MenuHead } from "./menu-head";
import { OnlineOrderingIsNotAvailableBanner } from "./online-ordering-is-not-available-banner";
import { OrderSettingsBar } from "./order-settings-bar";

interface TopTabsAndOrderSettingsProps {
  /** "menu-details" hides the tabs in narrow windows. */
  from?: string;
}

/** The strip above the menu's pages, with its tabs and the order's settings. */
export const TopTabsAndOrderSettings = observer(function TopTabsAndOrderSettings({
  from,
}: TopTabsAndOrderSettingsProps) {
  const { menuListModel, orderSettingsModel } = useMenuList();
  const isNarrow = useIsNarrow();
  const hasTabs = !orderSettingsModel.isDineInEnabled;
  const hasDefaultMenu =
    !orderSettingsModel.currentRestaurantId && menuListModel.isDefaultMenuSupported;
  return (
    <Box borderBottomWidth={1} borderColor="categoryBoxBottom">
      <OnlineOrderingIsNotAvailableBanner />
      <MenuHead
        banner={hasDefaultMenu && <DefaultMenuBanner />}
        pdfMenu={
          menuListModel.showPDFMenuDesktop && <PDFMenuButton buttonText="VIEW FULL PDF MENU" />
        }
        settings={<OrderSettingsBar />}
        tabs={hasTabs && !(isNarrow && from === "menu-details") && <TopTabs />}
      />
    </Box>
  );
});
