import type { OwnComponents } from "../layer-components";

/** Web site only: the tooltip of the private dining pages. */
export const surfaces = {
  PopoverContent: { variants: {} },
} satisfies OwnComponents;
