import type { ReactNode } from "react";
import { SiteForms } from "../../item-page/choices/site-forms";
import { ListItemMobile } from "./list-item-mobile";
import { OptionStrip } from "./option-strip";
import { SliderItem } from "./slider-item";
import { SliderList } from "./slider-list";

const forms: SiteForms = { ListItemMobile, SliderItem, SliderList, Strip: OptionStrip };

/** Draws the choices of a dish within it as the web site does. */
export const SiteChoices = ({ children }: { children: ReactNode }) => (
  <SiteForms value={forms}>{children}</SiteForms>
);
