import { compareStructural } from "mobx";
import { type ComponentType, memo } from "react";
import type { OptionProps } from "../choice-props";
import { CarouselItem } from "./carousel/carousel-item";
import { CarouselItemWithSliders } from "./carousel/carousel-item-with-sliders";
import { ListItem } from "./list/list-item";
import { ListItemWithMultipleCarousels } from "./list/list-item-with-multiple-carousels";
import {
  ListItemWithMultipleSliders,
  ListItemWithOneCarousel,
  ListItemWithOneSlider,
} from "./list/list-items-with-choices";
import { SliderItem } from "./slider-item";
import { ButtonAddItem, ButtonRemoveItem } from "./wide-buttons";

const renderers: Record<string, ComponentType<OptionProps>> = {
  CAROUSEL_ITEM: CarouselItem,
  CAROUSEL_ITEM_WITH_SLIDER: CarouselItemWithSliders,
  LIST_ITEM: ListItem,
  LIST_ITEM_WITH_ONE_SLIDER: ListItemWithOneSlider,
  LIST_ITEM_WITH_MULTIPLE_SLIDERS: ListItemWithMultipleSliders,
  LIST_ITEM_WITH_ONE_CAROUSEL: ListItemWithOneCarousel,
  LIST_ITEM_WITH_MULTIPLE_CAROUSELS: ListItemWithMultipleCarousels,
  BUTTON_ADD_ITEM: ButtonAddItem,
  BUTTON_REMOVE_ITEM: ButtonRemoveItem,
};

/** Renders an option with the component for its variant. Props are compared by value. */
export const ConfigOptions = memo(function ConfigOptions(props: OptionProps) {
  const Renderer = renderers[props.variant] ?? SliderItem;
  return <Renderer {...props} />;
}, compareStructural);
