import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../../layer-components";

const regular = { fontFamily: "Montserrat-Regular" };
const tooltip = {
  ...regular,
  color: "white",
  fontSize: 12,
  maxWidth: 176,
} satisfies StyleRecord;
const capitals = {
  fontFamily: "Montserrat-Medium",
  fontSize: 16,
  fontWeight: 500,
  lineHeight: 6,
  textTransform: "uppercase",
} satisfies StyleRecord;
const centred = {
  color: "primary.100",
  fontSize: { base: 18, md: 20 },
  textAlign: "center",
  whiteSpace: { md: "nowrap" },
} satisfies StyleRecord;

/** The happy hour, the eClub and private dining. */
export const webSiteTexts = {
  eClub_newsTextHeading: { color: "#4E311D", letterSpacing: -0.3 },
  eClub_newsTextSubHeading: { color: "#4E311D" },
  eclubSecondarySubsCheckbox: { mt: { base: -1, md: 0 } },
  eClubStickyCancelPressableText: { fontWeight: undefined },
  globalBannerCareer: { color: "#B3C3D4" },
  hh_columnItemTitle: { ...centred, color: "#242831", fontSize: { base: 28, md: 32 } },
  hh_disclaimer_footer: { color: "legalDesclaimerText", fontWeight: 100 },
  hh_location_banner_rest_name: {
    color: "white",
    fontSize: { base: 24, md: 26 },
    textTransform: "uppercase",
  },
  hh_location_banner_rest_timings: {
    color: "role.panel",
    fontSize: { base: 18, md: 22 },
    textTransform: "uppercase",
  },
  hh_twoColumnProductsDescription: {
    ...centred,
    fontSize: { base: 16, md: 18 },
    fontWeight: 200,
  },
  hh_twoColumnProductsDisplayName: centred,
  hh_twoColumnProductsPrice: centred,
  joinEClubHeading: {
    color: "primary.100",
    ...regular,
    width: { base: "80%", md: "60%" },
  },
  pd_contactDetails_userInfoExtras: regular,
  pd_landing_dropdown_activeLable: ({ isActive }: SlotProps) => ({
    ...capitals,
    color: isActive ? "primary.100" : "white",
    fontSize: "md",
  }),
  pd_landing_home_activeText: {
    color: "primary.100",
    fontFamily: "Montserrat-Medium",
    fontSize: { base: 22, md: 45 },
  },
  pd_landing_menuTabs_itemLabel: ({ isActive }: SlotProps) => ({
    ...capitals,
    color: isActive ? "white" : "primary.100",
  }),
  pd_landing_stickyContainer_label: { color: "#404040" },
  pd_request_contactDetails_dobTooltip: tooltip,
  pd_request_eventDetails_dineInDate_tooltip: tooltip,
  pd_requestFlow_form_tabIndex: ({ isActive }: SlotProps) => ({
    color: isActive ? "role.heading" : "role.panel",
    fontSize: { base: "xs", md: "md" },
    m: "auto",
  }),
  pd_requestFlow_form_tabTitle: ({ isActive, isCompleted }: SlotProps) => ({
    color: isActive || isCompleted ? "white" : "#787D88",
    fontSize: { base: "sm", md: "md" },
    fontWeight: isActive ? 400 : 200,
  }),
  pd_requestFlow_form_title: { color: "white", ...regular },
  pd_reviewDetailsSplReqData: ({ isFromConfirmation }: SlotProps) => ({
    color: isFromConfirmation ? "role.body" : "role.muted",
    ...regular,
  }),
  pd_reviewDetailsSplReqTitle: ({ isFromConfirmation }: SlotProps) => ({
    color: isFromConfirmation ? "role.muted" : "role.body",
    ...regular,
  }),
  privateDiningFilterStateHeading: {
    color: "#020001",
    fontSize: 20,
    fontWeight: 600,
    ml: { base: 0, md: 4 },
    mt: { base: 4, md: 0 },
    textTransform: "capitalize",
  },
} satisfies OwnSlots;
