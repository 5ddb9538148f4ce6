import { observer } from "mobx-react-lite";
import { use } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import type { OptionProps } from "../../choice-props";
import { SiteComponents } from "../../site-components";
import { ListItemAccordion, ThreeDotButton } from "../nested/expand-controls";
import { ListItemWithCollapse } from "./list-item-with-collapse";
import { ListItemWithPopover } from "./list-item-with-popover";
import { ListItemMobileApp, ListItemMobileBottomDrawer } from "./list-items-with-sheet";

/*
 * Options of a list that have groups of their own. Each component chooses how the groups open, for
 * example in a sheet or below the row.
 */

const useModel = () => useMenuList().menuDetailModel;

/** An option with one group, such as a salad with a choice of dressings. */
export const ListItemWithOneSlider = observer(function ListItemWithOneSlider(option: OptionProps) {
  const { showListItemWithAccordion } = useModel();
  const site = use(SiteComponents);
  if (useIsNarrow()) {
    if (site && !showListItemWithAccordion) return <site.ListItemMobile {...option} />;
    return <ListItemMobileBottomDrawer {...option} />;
  }
  if (option.properties[0]?.variant === "TEMPERATURE_CONTROL") {
    return <ListItemWithCollapse Control={ThreeDotButton} option={option} />;
  }
  if (!showListItemWithAccordion) return <ListItemWithPopover {...option} />;
  return <ListItemWithCollapse Control={ListItemAccordion} option={option} />;
});

/** An option with several groups. */
export const ListItemWithMultipleSliders = observer(function ListItemWithMultipleSliders(
  option: OptionProps,
) {
  const { showListItemWithAccordion, showListItemCollapsedByRequired } = useModel();
  const isNarrow = useIsNarrow();
  const isPhoneApp = useIsPhoneApp();
  const isLow = isNarrow || showListItemCollapsedByRequired;
  if (isPhoneApp ? isLow : isNarrow && showListItemWithAccordion) {
    return <ListItemMobileApp {...option} />;
  }
  if (showListItemWithAccordion) {
    return <ListItemWithCollapse Control={ListItemAccordion} option={option} />;
  }
  if (isLow) return <ListItemWithCollapse Control={ThreeDotButton} option={option} />;
  return <ListItemWithPopover {...option} />;
});

/** An option with a group whose options have groups of their own. */
export const ListItemWithOneCarousel = observer(function ListItemWithOneCarousel(
  option: OptionProps,
) {
  const { showListItemWithAccordion } = useModel();
  const isNarrow = useIsNarrow();
  if (!showListItemWithAccordion) {
    return <ListItemWithCollapse Control={ThreeDotButton} option={option} />;
  }
  if (isNarrow) return <ListItemMobileBottomDrawer {...option} />;
  return <ListItemWithCollapse Control={ListItemAccordion} option={option} />;
});
