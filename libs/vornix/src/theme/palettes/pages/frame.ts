import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Slots } from "../../shared/slots";

const breadcrumb = {
  color: "themeTextColor",
  fontSize: "sm",
  fontWeight: 500,
  letterSpacing: "xs",
  lineHeight: 4,
  m: 0,
  p: 0,
  textTransform: "uppercase",
} satisfies StyleRecord;

export const frameLayout = {
  joinWaitlist_Header_BackButton: {
    alignItems: "center",
    boxSize: "44px",
    justifyContent: "center",
  },
} satisfies Slots;

export const frameTexts = {
  desktopBreadcrumbVariant: breadcrumb,
  desktopLastBreadcrumbVariant: breadcrumb,
  globalBannerCareer: {
    color: "white",
    fontSize: { base: 10, lg: 13 },
    fontWeight: 400,
    right: 0,
    textTransform: "uppercase",
  },
} satisfies Slots;
