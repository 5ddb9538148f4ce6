import type { OptionProps } from "../../choice-props";
import { CarouselCard } from "./carousel-card";

/** An option without choices of its own. */
export const CarouselItem = (option: OptionProps) => <CarouselCard option={option} />;
