import type { ReactNode } from "react";
import { SiteForms } from "../../item-page/choices/site-forms";
import { SiteExtras } from "../dish/site-extras";
import { ListItemMobile } from "./list-item-mobile";
import { OptionStrip } from "./option-strip";
import { SliderItem } from "./slider-item";
import { SliderList } from "./slider-list";

const forms: SiteForms = {
  Extras: SiteExtras,
  ListItemMobile,
  SliderItem,
  SliderList,
  Strip: OptionStrip,
};

/** Makes the dishes inside render with the web site's components. */
export const SiteChoices = ({ children }: { children: ReactNode }) => (
  <SiteForms value={forms}>{children}</SiteForms>
);
