import type { OptionProps } from "../../choice-props";
import { CarouselCard } from "./carousel-card";

/** An option without groups, in a horizontal row. */
export const CarouselItem = (option: OptionProps) => <CarouselCard option={option} />;
