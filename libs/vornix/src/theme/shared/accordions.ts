import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { Slots } from "./slots";

const rounded = { md: "xl" };

export const accordions = {
  menuItemAccordion: { borderRadius: { md: 10 } },
  skuSelectorAccordion: ({ isMandatory }: SlotProps) => ({
    borderRadius: isMandatory ? rounded : undefined,
  }),
} satisfies Slots;

export const accordionSummaries = {
  skuSelectorSummary: ({ isMandatory }: SlotProps) => ({
    borderTopRadius: isMandatory ? rounded : undefined,
  }),
} satisfies Slots;

export const accordionDetails = {
  menuItemDetails: ({ isDefaultExpanded }: SlotProps) => ({
    borderBottomRadius: isDefaultExpanded ? rounded : undefined,
  }),
  skuSelectorDetails: ({ isMandatory }: SlotProps) => ({
    borderBottomRadius: isMandatory ? rounded : undefined,
  }),
} satisfies Slots;

export const accordionBase = {
  borderColor: "transparent",
  borderRadius: 0,
  borderWidth: 0,
} satisfies StyleRecord;

export const accordionSummaryBase = {
  borderTopWidth: 0,
  p: 0,
  _disabled: { bg: "transparent" },
  _expanded: { bg: "transparent", borderBottomColor: "transparent", _text: { color: "white" } },
  _hover: { bg: "transparent" },
} satisfies StyleRecord;
