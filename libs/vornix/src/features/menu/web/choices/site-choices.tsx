import type { ReactNode } from "react";
import { SiteComponents } from "../../item-page/choices/site-components";
import { SiteExtras } from "../dish/site-extras";
import { ListItemMobile } from "./list-item-mobile";
import { OptionStrip } from "./option-strip";
import { SliderItem } from "./slider-item";
import { SliderList } from "./slider-list";

const forms: SiteComponents = {
  Extras: SiteExtras,
  ListItemMobile,
  SliderItem,
  SliderList,
  Strip: OptionStrip,
};

/** Makes the dishes inside render with the web site's components. */
export const SiteChoices = ({ children }: { children: ReactNode }) => (
  <SiteComponents value={forms}>{children}</SiteComponents>
);
