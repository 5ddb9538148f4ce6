import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Slots } from "../../shared/slots";

const caret = { justifyContent: "center", px: 2 } satisfies StyleRecord;

export const menuLayout = {
  desktopBreadcrumbCaret: caret,
  headerCaretIconMobile: caret,
  pdfMenuButtonContainer: { px: 2 },
  togoDeliveryContainer: { bg: "menuListingContainerBG" },
} satisfies Slots;

export const menuTexts = {
  togoDeliveryOrderSettingsAddressText: { color: "orderSettingsDesktop", fontSize: "sm" },
  togoDeliveryOrderSettingsText: {
    color: "orderSettingsTextColor",
    fontSize: "sm",
    fontWeight: 600,
  },
} satisfies Slots;

export const menuDividers = {
  menu_detail_divider: { bg: "themeSectionSeparator" },
} satisfies Slots;
