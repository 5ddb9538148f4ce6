import { compareStructural } from "mobx";
import { type ComponentType, memo } from "react";
import type { PropertyProps } from "../choice-props";
import { TemperatureControl } from "../temperature/temperature-control";
import { AccordionWithCarousel } from "./accordion-with-carousel";
import { AccordionWithList } from "./accordion-with-list";
import { Carousel } from "./carousel";
import { CarouselWithHeader, ListItemWithHeader } from "./headed-groups";
import { ListItemCollapsedByRequired } from "./list-item-collapsed-by-required";
import { Slider } from "./slider";

const renderers: Record<string, ComponentType<PropertyProps>> = {
  TEMPERATURE_CONTROL: TemperatureControl,
  ACCORDION_WITH_CAROUSEL: AccordionWithCarousel,
  ACCORDION_WITH_LIST: AccordionWithList,
  CAROUSEL: Carousel,
  CAROUSEL_WITH_HEADER: CarouselWithHeader,
  LIST_ITEM_WITH_HEADER: ListItemWithHeader,
  LIST_ITEM_COLLAPSED_BY_REQUIRED: ListItemCollapsedByRequired,
};

/**
 * Renders a group with the component for its variant. Props are compared by value, because the dish
 * reloads whenever its page comes to the front.
 */
export const ConfigPropertyRenderer = memo(function ConfigPropertyRenderer(props: PropertyProps) {
  const Renderer = renderers[props.variant ?? ""] ?? Slider;
  return <Renderer {...props} />;
}, compareStructural);
