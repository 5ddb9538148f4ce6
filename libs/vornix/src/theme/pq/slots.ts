import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../layer-components";

const headingLines = { lineHeight: { base: 5, md: 7 } };

const checkLine = { fontSize: 14, _web: { fontSize: "xs" } };

/** The default brand's slots where they differ from the shared ones. Two other brands stand on them too. */
export const slots = {
  Button: {
    variants: { menuButton: { pb: 1, pt: 2, _text: { fontWeight: 300 }, _web: { pt: "7px" } } },
  },
  Text: {
    variants: {
      addBtnText: ({ addButtonText }: SlotProps) => {
        const isLong = (addButtonText?.length ?? 0) > 8;
        return isLong ? { fontSize: 13, _web: { fontSize: 10 } } : {};
      },
      checkAmount: checkLine,
      checkText: checkLine,
      confirmationMarketingTitle: { color: "info.50" },
      desktopBreadcrumbVariant: { fontWeight: 400 },
      desktopLastBreadcrumbVariant: { fontWeight: 300 },
      joinWaitlist_EstTime_Available_Time: { color: "#54301A" },
      joinWaitlist_Guests_Number: { fontSize: { base: 14, lg: 20 } },
      locationSearchHeading: { fontSize: 24 },
      menuDetailPropertyAccordionDescription: ({ isMandatory, isDefaultExpanded }: SlotProps) => ({
        color: isMandatory || isDefaultExpanded ? "white" : "themeTextColor",
        fontSize: "xs",
      }),
      menuItemDetailsPropertyAccordionHeading: headingLines,
      restaurantDetails_RestInfo_AddressText: {
        fontSize: 15,
        _web: { fontSize: { base: 14, lg: 16 } },
      },
      skuMenuItemDetailsPropertyAccordionHeading: headingLines,
    },
  },
} satisfies OwnComponents;
