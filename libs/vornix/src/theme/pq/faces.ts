import type { ThemeComponents } from "vornix/ui/style/theme-types";
/** Slots that name one of this brand's own faces, so no other brand can stand on them. */
export const faceSlots = {
  Text: {
    variants: {
      menuDetailDesciptionMobile: {
        color: "role.text",
        fontFamily: "pq_brotherlight",
        fontSize: 14,
      },
      myAccountContainerTitle: {
        color: "role.heading",
        fontFamily: "pq_brotherregular",
        fontSize: 20,
        fontWeight: 500,
        textTransform: "uppercase",
      },
    },
  },
} satisfies ThemeComponents;
