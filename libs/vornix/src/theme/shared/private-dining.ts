import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Slots } from "./slots";

const dropdown = {
  bg: "white",
  borderColor: "#E4E4E4",
  borderRadius: 8,
  maxHeight: "235px",
  overflowY: "auto",
} satisfies StyleRecord;

/** What the private dining pages draw, which only the web site has. */
export const privateDiningButtons = {
  pd_request_eventDetails_confirmCTA: {
    bg: "primary.100",
    borderRadius: 8,
    height: 12,
    mb: 3,
    mt: 4,
    mx: 5,
    p: 0,
    _pressed: { opacity: 0.8 },
    _text: {
      color: "white",
      fontSize: 18,
      fontWeight: 400,
      letterSpacing: -0.5,
      lineHeight: 6,
      my: 3,
      textAlign: "center",
      textTransform: "uppercase",
    },
  },
} satisfies Slots;

export const privateDiningPopovers = {
  pd_request_contactDetails_dopTooltip: { bg: "#6C686B", borderRadius: 8 },
  pd_request_contactDetails_phoneType: {
    bg: "white",
    borderRadius: 8,
    borderWidth: 0,
    px: 4,
    py: 6,
    shadow: 13,
    top: 2,
  },
  pd_request_eventDetails_menuPrefDropdown: { ...dropdown, top: { md: 20 } },
  pd_request_eventDetails_partySizeDropdown: dropdown,
  pd_request_eventDetails_purposDropdown: { ...dropdown, top: { md: 20 } },
  pd_request_eventDetails_timeDropdown: {
    ...dropdown,
    borderColor: "transparent",
    borderRadius: 12,
    shadow: 10,
  },
} satisfies Slots;

export const privateDiningTexts = {
  pd_contactDetails_userInfoExtras: {
    color: "role.body",
    fontSize: { base: 12, md: 14 },
    lineHeight: 14,
    _web: { lineHeight: 12 },
  },
  pd_contactDetails_userInfoName: {
    color: "role.body",
    fontSize: { base: 14, md: 16 },
    fontWeight: 500,
    mb: 2,
  },
  pd_landing_home_activeText: { fontWeight: 500, textTransform: "uppercase" },
  pd_landing_stickyContainer_label: {
    fontSize: { base: "xs", md: "md" },
    fontWeight: 300,
    lineHeight: 5,
    maxWidth: { base: 80, md: "360px" },
    mt: { base: 1, lg: 0 },
    textAlign: { base: "center", md: "left" },
    wordBreak: "break-word",
  },
  pd_requestFlow_form_title: {
    fontSize: { base: 16, md: 22 },
    lineHeight: 6,
    pb: { base: 4, md: 6 },
    pt: { base: 5, md: 6 },
    textAlign: "center",
  },
  pd_reviewDetailsSplReqTitle: { color: "role.body", lineHeight: 15, mb: 2 },
} satisfies Slots;
