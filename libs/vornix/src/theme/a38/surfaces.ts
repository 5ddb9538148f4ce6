import type { OwnComponents } from "../layer-components";

/** Web site only: the tooltip of the private dining pages. */
export const surfaces = {
  PopoverContent: { variants: { pd_request_contactDetails_dopTooltip: { bg: "#706A5E" } } },
} satisfies OwnComponents;
