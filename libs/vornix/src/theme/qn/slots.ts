import type { ThemeComponents } from "vornix/ui/style/theme-types";
import { borderRadiusValue } from "../shared/slot-radii";

const sheet = { bg: "#F1ECE6", p: 0 } as const;

/** Cream cards and sheets. Selects alone keep the corners that a screen asks for. */
export const slots = {
  ActionsheetContent: {
    variants: {
      myAccount_orderHistoryDetails_actionSheetContent: sheet,
      topRounded: { borderTopRadius: 0 },
    },
  },
  PopoverContent: { variants: { popoverRadius: { borderRadius: 0 } } },
  Pressable: {
    variants: {
      suggestedSearchPill: {
        alignItems: "center",
        bg: "secondary.300",
        borderRadius: "full",
        justifyContent: "center",
        mr: 3,
        my: 2,
        px: 4,
        py: 2,
      },
    },
  },
  Select: { variants: { borderRadiusValue } },
  View: {
    variants: {
      myAccount_orderHistoryCard_container: {
        bg: "#F1ECE6",
        flex: 1,
        mb: 3,
        mt: 2,
        mx: 2,
        shadow: 4,
      },
    },
  },
} satisfies ThemeComponents;
