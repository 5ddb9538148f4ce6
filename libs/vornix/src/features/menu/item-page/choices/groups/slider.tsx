import { observer } from "mobx-react-lite";
import { use } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import type { PropertyProps } from "../choice-props";
import { SiteComponents } from "../site-components";
import { SliderGrid } from "./slider-grid";

/** A group with chips as options. */
export const Slider = observer(function Slider(property: PropertyProps) {
  const site = use(SiteComponents);
  const { showListItemWithAccordion } = useMenuList().menuDetailModel;
  if (site && !showListItemWithAccordion) return <site.SliderList {...property} />;
  return <SliderGrid {...property} />;
});
