import type { SlotProps, ThemeComponents } from "vornix/ui/style/theme-types";

/** The default brand's slots where they differ from the shared ones. Two other brands stand on them too. */
export const slots = {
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
    },
  },
} satisfies ThemeComponents;
