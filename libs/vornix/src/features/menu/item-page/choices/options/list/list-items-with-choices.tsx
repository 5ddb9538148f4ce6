import { observer } from "mobx-react-lite";
import { use } from "react";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { useIsPlatformMobile } from "vornix/widgets/hooks/use-is-platform-mobile";
import { useMenuList } from "../../../../use-menu-list";
import type { OptionProps } from "../../choice-props";
import { SiteForms } from "../../site-forms";
import { ListItemAccordion, ThreeDotButton } from "../nested/expand-controls";
import { ListItemWithCollapse } from "./list-item-with-collapse";
import { ListItemWithPopover } from "./list-item-with-popover";
import { ListItemMobileApp, ListItemMobileBottomDrawer } from "./list-items-with-sheet";

/*
 * Options of a list that bring choices of their own. On a phone those open in a sheet, on wider
 * windows below the row or beside it.
 */

const useModel = () => useMenuList().menuDetailModel;

/** With one group, such as a dressing. */
export const ListItemWithOneSlider = observer(function ListItemWithOneSlider(option: OptionProps) {
  const { showListItemWithAccordion } = useModel();
  const site = use(SiteForms);
  if (useIsMobile()) {
    if (site && !showListItemWithAccordion) return <site.ListItemMobile {...option} />;
    return <ListItemMobileBottomDrawer {...option} />;
  }
  if (option.properties[0]?.variant === "TEMPERATURE_CONTROL") {
    return <ListItemWithCollapse Control={ThreeDotButton} option={option} />;
  }
  if (!showListItemWithAccordion) return <ListItemWithPopover {...option} />;
  return <ListItemWithCollapse Control={ListItemAccordion} option={option} />;
});

/** With several groups. */
export const ListItemWithMultipleSliders = observer(function ListItemWithMultipleSliders(
  option: OptionProps,
) {
  const { showListItemWithAccordion, showListItemCollapsedByRequired } = useModel();
  const isMobile = useIsMobile();
  const isPhoneApp = useIsPlatformMobile();
  const isLow = isMobile || showListItemCollapsedByRequired;
  if (isPhoneApp ? isLow : isMobile && showListItemWithAccordion) {
    return <ListItemMobileApp {...option} />;
  }
  if (showListItemWithAccordion) {
    return <ListItemWithCollapse Control={ListItemAccordion} option={option} />;
  }
  if (isLow) return <ListItemWithCollapse Control={ThreeDotButton} option={option} />;
  return <ListItemWithPopover {...option} />;
});

/** With options that bring choices of their own in turn. */
export const ListItemWithOneCarousel = observer(function ListItemWithOneCarousel(
  option: OptionProps,
) {
  const { showListItemWithAccordion } = useModel();
  const isMobile = useIsMobile();
  if (!showListItemWithAccordion) {
    return <ListItemWithCollapse Control={ThreeDotButton} option={option} />;
  }
  if (isMobile) return <ListItemMobileBottomDrawer {...option} />;
  return <ListItemWithCollapse Control={ListItemAccordion} option={option} />;
});
