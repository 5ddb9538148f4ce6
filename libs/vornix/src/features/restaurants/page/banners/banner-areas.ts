import type { Targeter } from "vornix/api/types/restaurant-types";
import type { Area } from "./image-mapper";

export type Banner = NonNullable<Targeter["metadata"]>[number];

/** For banners that don't tell their size. */
const usualRatio = 1 / 3;

/** A banner at the width of the window, with the areas that can be pressed. */
export function layOutBanner(banner: Banner, width: number) {
  const { imageWidth = 0, imageHeight = 0, buttons = [] } = banner;
  const scale = imageWidth ? width / imageWidth : 0;
  const height = scale && imageHeight ? imageHeight * scale : width * usualRatio;
  const whole = { x1: 0, y1: 0, x2: width, y2: height };
  const areas = buttons.map(({ coordinates, data_link_info: name = "" }): Area => {
    // The whole of a banner leads to the one place that it has.
    if (buttons.length === 1 || !coordinates || !scale) return { ...whole, name };
    const [x1 = 0, y1 = 0, x2 = 0, y2 = 0] = coordinates
      .split(",")
      .map((part) => (Number.parseInt(part, 10) || 0) * scale);
    return { x1, y1, x2, y2, name };
  });
  return { height, areas };
}
