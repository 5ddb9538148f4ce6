import type { SlotProps, ThemeComponents } from "vornix/ui/style/theme-types";
import { orderingButtons } from "../shared/buttons/ordering";

const choiceHeading = ({ isMandatory }: SlotProps) => ({
  color: isMandatory ? ("white" as const) : ("menuDetailAccordionTextColor" as const),
  fontFamily: "headingSecondary",
  fontSize: { base: "2xl", md: 32 },
  fontWeight: 400,
  lineHeight: { base: 7, md: 10 },
  textTransform: "uppercase",
});

const darkSheet = { bg: "#020001", p: 0 } as const;

/** Black sheets with white titles, and narrow capitals for headings. */
export const slots = {
  ActionsheetContent: {
    variants: {
      myAccount_editFields_actionSheetContent: darkSheet,
      myAccount_orderHistoryDetails_actionSheetContent: darkSheet,
    },
  },
  Button: { variants: { menuButton: orderingButtons.menuButton } },
  Text: {
    variants: {
      locationTitleHeader: {
        color: "preferredLocationHeaderTextColor",
        fontFamily: "headingSecondary",
        fontSize: 24,
        fontWeight: 400,
        textTransform: "uppercase",
      },
      menuItemDetailsPropertyAccordionHeading: choiceHeading,
      skuMenuItemDetailsPropertyAccordionHeading: choiceHeading,
      myAccount_edit_fileds_sheet_title: {
        color: "white",
        fontSize: 20,
        lineHeight: 6,
        textAlign: "center",
      },
      myAccount_order_history_order_details_modal_header_title: {
        color: "white",
        fontSize: 20,
        fontWeight: 500,
      },
      myAccount_paymentOptions_noSavedCards_title: {
        fontFamily: "LeagueGothic-Regular",
        fontSize: 32,
        textTransform: "uppercase",
      },
      myAccount_paymentOptions_title: {
        fontFamily: "headingSecondary",
        fontSize: 30,
        fontWeight: 500,
        mb: 3,
        ml: 5,
        mt: 6,
      },
    },
  },
} satisfies ThemeComponents;
