import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Slots } from "../../shared/slots";

const centred = { color: "role.body", textAlign: "center" } satisfies StyleRecord;
const title = {
  ...centred,
  color: "role.heading",
  fontFamily: "heading",
  fontSize: { base: 28, md: 32 },
  fontWeight: 500,
} satisfies StyleRecord;
const dish = {
  ...centred,
  color: "role.heading",
  fontSize: { base: 18, md: 20 },
  fontWeight: 500,
} satisfies StyleRecord;
const description = {
  ...centred,
  fontSize: { base: 16, md: 18 },
  fontWeight: 300,
} satisfies StyleRecord;
const smallPrint = { ...centred, color: "role.muted", fontSize: 14 } satisfies StyleRecord;

export const happyHourTexts = {
  hh_location_banner_rest_name: {
    ...centred,
    color: "role.heading",
    fontSize: { base: 24, md: 26 },
    fontWeight: 400,
    textTransform: "uppercase",
  },
  hh_location_banner_rest_timings: {
    ...centred,
    fontSize: { base: 18, md: 22 },
    textTransform: "uppercase",
  },
  hh_columnItemTitle: title,
  hh_twoColumnItemTitle: title,
  hh_twoColumnItemTitlePrice: { ...title, fontSize: { base: 18, md: 20 } },
  hh_virtualCategoryTitle: title,
  hh_twoColumnDescription: description,
  hh_twoColumnLegalDesclaimerText: smallPrint,
  hh_twoColumnProductsDisplayName: dish,
  hh_twoColumnProductsPrice: dish,
  hh_twoColumnProductsCalorie: smallPrint,
  hh_twoColumnProductsDescription: description,
  hh_row_product_display_name: dish,
  hh_row_product_calorie_text: smallPrint,
  hh_row_product_desc: description,
  hh_disclaimer_footer: { color: "legalDesclaimerText", fontSize: 12, fontWeight: 300 },
} satisfies Slots;

export const happyHourLayout = {
  hh_location_banner_rest_timings_wrapper: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    space: 2,
  },
} satisfies Slots;

export const happyHourButtons = {
  hh_location_banner_change_location: {
    bg: "transparent",
    _hover: { bg: "transparent" },
    _pressed: { bg: "transparent" },
    _text: { color: "role.action", fontSize: 16, textDecoration: "underline" },
  },
} satisfies Slots;

export const happyHourDividers = {
  hh_item_description_spacer: { bg: "transparent", height: 2 },
  hh_twoColumnProductsDivider: {
    alignSelf: "stretch",
    bg: "role.line",
    height: "auto",
    mx: 6,
    orientation: "vertical",
    _web: { width: "1px" },
  },
} satisfies Slots;
