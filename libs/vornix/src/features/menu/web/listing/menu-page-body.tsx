import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { DeliveryOrderSettings } from "vornix/features/restaurants/order-settings/web/delivery-order-settings";
import { TopTabsAndOrderSettings } from "vornix/features/restaurants/order-settings/web/top-tabs-and-order-settings";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { Box } from "vornix/ui/elements/box";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { StickyHeader } from "vornix/widgets/scrollers/sticky-header";
import { MenuCategoryNavigation } from "../../browse/category-bar/menu-category-navigation";
import { DeliveryOffer } from "../../browse/listing/delivery-offer";
import { clipped } from "../clipped";
import { PDFMenuButton } from "../pdf-menu-button";
import { HeroImage } from "./hero-image";
import { MenuSections, type MenuSectionsRef } from "./menu-sections";
import { useMenuPlace } from "./use-menu-place";
import { usePendingAdd } from "./use-pending-add";
import { useQueryFlags } from "./use-query-flags";

export interface MenuPageBodyProps {
  /** The category or subcategory in the page's URL, such as "soups" or "drinks/beer". */
  anchorSlug?: string;
  queryParams?: string;
}

export const MenuPageBody = observer(function MenuPageBody(props: MenuPageBodyProps) {
  const isNarrow = useIsNarrow();
  const { user } = useStore();
  const { menuListModel } = useMenuList();
  const { heroMedias, showBgCoverImage, showPDFMenu } = menuListModel;
  const { anchorSlug = "" } = props;
  const bar = useRef<View>(null);
  const sections = useRef<MenuSectionsRef>(null);
  const { goTo, place } = useMenuPlace(props, { bar, sections });
  const headerHeight = useHeaderHeight();
  useEffect(() => menuListModel.setRoute("menuListing"), [menuListModel]);
  useQueryFlags(props.queryParams);
  usePendingAdd();

  const isDelivered =
    user.sessionDetails?.orderContext?.orderTypeValue === ORDER_TYPES.TOGO_DELIVERY;
  return (
    <Box bg="menuListingContainerBG" flex={1} style={clipped}>
      {showBgCoverImage && <BrandBackdrop fileName="cover-bg-img" />}
      {isNarrow && showPDFMenu && <PDFMenuButton buttonText="VIEW FULL PDF MENU" />}
      <TopTabsAndOrderSettings />
      {heroMedias && <HeroImage heroMedias={heroMedias} />}
      <StickyHeader ref={bar} top={headerHeight}>
        {isDelivered && isNarrow && <DeliveryOrderSettings />}
        <MenuCategoryNavigation activeItem={place.category} onItemPress={goTo} />
      </StickyHeader>
      <MenuSections place={anchorSlug} ref={sections} />
      <DeliveryOffer />
    </Box>
  );
});
