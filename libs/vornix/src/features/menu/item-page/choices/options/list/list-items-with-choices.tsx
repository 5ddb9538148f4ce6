import { observer } from "mobx-react-lite";
import { use } from "react";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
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

/** With several groups. */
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

/** With options that bring choices of their own in turn. */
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
