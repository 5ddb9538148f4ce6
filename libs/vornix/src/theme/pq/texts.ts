import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../merge-brand";

const choiceHeading = { lineHeight: { base: 5, md: 7 } };
const checkLine = { fontSize: 14, _web: { fontSize: "xs" } };

export const texts = {
  addBtnText: ({ addButtonText }: SlotProps) =>
    (addButtonText?.length ?? 0) > 8 ? { fontSize: 13, _web: { fontSize: 10 } } : {},
  checkAmount: checkLine,
  checkText: checkLine,
  confirmationMarketingTitle: { color: "info.50" },
  joinWaitlist_EstTime_Available_Time: { color: "#54301A" },
  joinWaitlist_Form_Filled_Status: { color: "#993324" },
  joinWaitlist_Guests_Number: { fontSize: { base: 14, lg: 20 } },
  locationSearchHeading: { fontSize: 24 },
  menuDetailDesciptionMobile: { fontFamily: "pq_brotherlight" },
  menuDetailPropertyAccordionDescription: ({ isMandatory, isDefaultExpanded }: SlotProps) => ({
    color: isMandatory || isDefaultExpanded ? "white" : "themeTextColor",
    fontSize: "xs",
  }),
  menuItemDetailsPropertyAccordionHeading: choiceHeading,
  myAccountContainerTitle: { fontFamily: "pq_brotherregular" },
  restaurantDetails_RestInfo_AddressText: {
    fontSize: 15,
    _web: { fontSize: { base: 14, lg: 16 } },
  },
  skuMenuItemDetailsPropertyAccordionHeading: choiceHeading,
} satisfies OwnSlots;
