import type { Targeter } from "vornix/api/types/restaurant-types";
import type { Area } from "./image-mapper";

export type Banner = NonNullable<Targeter["metadata"]>[number];

/** The ratio of height to width for banners without a size. */
const usualRatio = 1 / 3;

/** Scales a banner and its pressable areas to the given width. */
export function layOutBanner(banner: Banner, width: number, isSite: boolean) {
  const { imageWidth = 0, imageHeight = 0, buttons = [] } = banner;
  const scale = imageWidth ? width / imageWidth : 0;
  const height = scale && imageHeight ? imageHeight * scale : width * usualRatio;
  const whole = { x1: 0, y1: 0, x2: width, y2: height };
  const areas = buttons.map((button): Area => {
    const { buttonLink, coordinates, data_link_info: name = "", target } = button;
    const link = isSite ? { href: buttonLink, target } : undefined;
    // In the app, a banner with one link can be pressed anywhere.
    const isWhole = buttons.length === 1 && !isSite;
    if (isWhole || !coordinates || !scale) return { ...whole, ...link, name };
    const [x1 = 0, y1 = 0, x2 = 0, y2 = 0] = coordinates
      .split(",")
      .map((part) => (Number.parseInt(part, 10) || 0) * scale);
    return { x1, y1, x2, y2, ...link, name };
  });
  return { height, areas };
}
