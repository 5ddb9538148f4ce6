import type { SlotProps, ThemeComponents } from "vornix/ui/style/theme-types";
import { orderingButtons } from "../shared/buttons/ordering";
import { itemDetailsTexts } from "../shared/text/item-details";
import { restaurantDetailsTexts } from "../shared/text/restaurant-details";

const headingLines = { lineHeight: { base: 5, md: 7 } };

/** The default brand's slots where they differ from the shared ones. Two other brands stand on them too. */
export const slots = {
  Button: {
    variants: {
      menuButton: (props: SlotProps) => {
        const { _text, ...button } = orderingButtons.menuButton(props);
        return { ...button, _text: { ..._text, fontWeight: 300 } };
      },
    },
  },
  Text: {
    variants: {
      addBtnText: ({ addButtonText }: SlotProps) => {
        const isLong = (addButtonText?.length ?? 0) > 8;
        return {
          color: "white",
          fontSize: isLong ? 13 : "md",
          maxWidth: isLong ? "100%" : "70px",
          mb: isLong ? "2px" : 0,
          textAlign: "center",
          textTransform: "uppercase",
        };
      },
      confirmationMarketingTitle: {
        color: "info.50",
        fontSize: { base: 16, lg: 20 },
        fontWeight: 400,
      },
      joinWaitlist_Guests_Number: ({ selected }: SlotProps) => ({
        color: selected ? "white" : "themeGrey",
        fontSize: { base: 14, lg: 20 },
        fontWeight: { base: 400, lg: 300 },
        letterSpacing: -0.3,
      }),
      locationSearchHeading: {
        color: "locationSearchTitle",
        fontFamily: "heading",
        fontSize: 24,
        fontWeight: 600,
      },
      menuItemDetailsPropertyAccordionHeading: (props: SlotProps) => ({
        ...itemDetailsTexts.menuItemDetailsPropertyAccordionHeading(props),
        ...headingLines,
      }),
      restaurantDetails_RestInfo_AddressText: {
        ...restaurantDetailsTexts.restaurantDetails_RestInfo_AddressText,
        fontSize: 15,
      },
      skuMenuItemDetailsPropertyAccordionHeading: (props: SlotProps) => ({
        ...itemDetailsTexts.skuMenuItemDetailsPropertyAccordionHeading(props),
        ...headingLines,
      }),
    },
  },
} satisfies ThemeComponents;
