/*
 * Styles the restaurant picker from a ground colour, a title colour and a corner radius. Records
 * from the shared theme files are spread first, so the brand's values win over theirs.
 * `restaurantRow` is exported separately, because some palettes build the row again with another
 * border colour or a background. Its left, right and top borders appear only from `md` on. The
 * bottom one isn't set here and stays as the shared row has it.
 */
import type { Color } from "vornix/ui/style/style-types";
import type { OwnComponents } from "../../merge-brand";
import { boxes } from "../../shared/boxes";
import { rows } from "../../shared/containers";

interface Look {
  /** The background around the selection of a state. */
  ground: Color;
  /** The title in the picker's header. */
  title: Color;
  /**
   * Zero if absent, which gives square corners. The same value goes to the select box, the rows,
   * the selection button and the variant `reservationDropdownRadius`, which is a bare number and
   * not a record.
   */
  radius?: number;
}

/** A restaurant's row in the picker. */
export const restaurantRow = (borderRadius: number, borderColor: Color = "#DEDEDE") => ({
  ...rows.reservationLocationItemHStack,
  borderColor,
  borderRadius,
  borderLeftWidth: { base: 0, md: 1 },
  borderRightWidth: { base: 0, md: 1 },
  borderTopWidth: { base: 0, md: 1 },
});

/** Styles the restaurant picker of the web site. */
export const locationPicker = ({ ground, title, radius = 0 }: Look): OwnComponents => ({
  Box: {
    variants: {
      reservationDropdownRadius: radius,
      reservationLocationDropdownBox: { ...boxes.reservationLocationDropdownBox, bg: ground },
      reservationLocationDropdownSelectBox: {
        ...boxes.reservationLocationDropdownSelectBox,
        borderColor: "#DEDEDE",
        borderRadius: radius,
      },
    },
  },
  HStack: { variants: { reservationLocationItemHStack: restaurantRow(radius) } },
  Pressable: {
    variants: {
      reservationLocationSelectionBtn: {
        alignItems: "center",
        bg: "secondary.300",
        borderRadius: radius,
        justifyContent: "center",
        px: 10,
      },
    },
  },
  Text: {
    variants: {
      reservationFilterStateHeading: {
        color: "#2A2C25",
        fontSize: 20,
        fontWeight: 600,
        ml: { base: 0, md: 4 },
        mt: { base: 4, md: 0 },
        textTransform: "capitalize",
      },
      reservationLocationModalHeaderText: {
        color: title,
        fontSize: 20,
        fontWeight: 300,
        textAlign: "center",
      },
      reservtionPredferedLocationCardAddress: { fontSize: 12, fontWeight: 300, lineHeight: 4 },
    },
  },
});
