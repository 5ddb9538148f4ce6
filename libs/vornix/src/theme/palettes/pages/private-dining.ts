import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { Slots } from "../../shared/slots";

const capitals = { fontSize: 16, lineHeight: 6, textTransform: "uppercase" } satisfies StyleRecord;
const note = { color: "role.muted", fontSize: 14, lineHeight: 5 } satisfies StyleRecord;
const value = { color: "role.body", fontSize: 14, lineHeight: 5 } satisfies StyleRecord;
const strong = { color: "role.heading", fontSize: { base: 14, md: 16 }, fontWeight: 500 } as const;
const fieldTitle = { color: "role.body", fontSize: 14, fontWeight: 400, lineHeight: 5 } as const;
const link = { color: "role.action", fontSize: 14, fontWeight: 500, lineHeight: 5 } as const;
const tooltip = { color: "white", fontSize: 12, maxWidth: 176 } satisfies StyleRecord;
const question = { fontSize: 16, lineHeight: 5, textAlign: "center" } satisfies StyleRecord;

const requestTexts = {
  pd_requestFlow_form_title: {
    color: "role.heading",
    fontSize: { base: 16, md: 22 },
    lineHeight: 6,
    pb: { base: 4, md: 6 },
    pt: { base: 5, md: 6 },
    textAlign: "center",
  },
  pd_requestFlow_form_tabIndex: { color: "white", fontSize: { base: "xs", md: "md" }, m: "auto" },
  pd_requestFlow_form_tabTitle: ({ isActive, isCompleted }: SlotProps) => ({
    color: isActive || isCompleted ? "role.body" : "role.faint",
    fontSize: { base: "sm", md: "md" },
    fontWeight: isActive ? 400 : 200,
  }),

  pd_request_eventDetails_InputTitle: fieldTitle,
  pd_request_eventDetails_splRequestTitle: fieldTitle,
  pd_request_eventDetails_locationTitle: strong,
  pd_request_eventDetails_locationAddress: note,
  pd_request_eventDetails_locationPhoneNum: { ...note, textDecoration: "underline" },
  pd_request_eventDetails_locationChange: { ...link, textTransform: "uppercase" },
  pd_request_eventDetails_noOfGuest_subMessage: note,
  pd_request_eventDetails_dineInDate_subMessage: note,
  pd_request_eventDetails_dineInDate_tooltip: tooltip,

  pd_request_contactDetails_InputTitle: fieldTitle,
  pd_request_contactDetails_InputTitl_Optional_text: note,
  pd_request_contactDetails_dobTitle: fieldTitle,
  pd_request_contactDetails_dobTooltip: tooltip,
  pd_contactDetails_userInfoName: {
    color: "role.body",
    fontSize: { base: 14, md: 16 },
    fontWeight: 500,
    mb: 2,
  },
  pd_contactDetails_userInfoExtras: {
    color: "role.body",
    fontSize: { base: 12, md: 14 },
    lineHeight: 5,
  },

  pd_reviewDetails_title: { ...strong, fontSize: 16 },
  pd_reveiwDetails_restName: { ...strong, mb: 1 },
  pd_reviewDetails_restAddress: note,
  pd_reviewDetails_restPhoneNum: { ...note, textDecoration: "underline" },
  pd_review_details_diresctions_text: { ...link, textTransform: "uppercase" },
  pd_reviewDetails_eventInfoTitle: note,
  pd_reviewDetails_eventInfoData: { ...value, fontWeight: 500 },
  pd_reviewDetailsSplReqTitle: ({ isFromConfirmation }: SlotProps) => ({
    color: isFromConfirmation ? "role.muted" : "role.body",
    fontSize: 14,
    fontWeight: 400,
    lineHeight: 15,
    mb: 2,
  }),
  pd_reviewDetailsSplReqData: ({ isFromConfirmation }: SlotProps) => ({
    color: isFromConfirmation ? "role.body" : "role.muted",
    fontSize: 14,
    fontWeight: 400,
  }),
  pd_reviewDetails_text_messageRegardingRequest: value,

  pd_confirmation_title: {
    color: "role.action",
    fontSize: 16,
    fontWeight: 600,
    maxWidth: { md: "354px" },
    mt: 2,
    textAlign: "center",
  },
  pd_confirmation_emailText: { ...value, textAlign: "center" },
  pd_confirmation_email: { ...value, fontWeight: 500, textAlign: "center" },
  pd_confirmation_salesMessage: { ...value, textAlign: "center" },
  pd_confirmation_restPhoneNum: { ...link, fontWeight: 400, textDecoration: "underline" },

  pd_cancelModalMessage: { ...question, color: "role.body" },
  pd_cancelModalCancelCTAText: { ...question, color: "primary.100" },
  pd_cancelModalCancelConfirmText: { ...question, color: "white" },
} satisfies Slots;

const landingTexts = {
  privateDiningLocationModalHeaderText: {
    color: "role.onHeader",
    fontSize: 20,
    fontWeight: 300,
    textAlign: "center",
  },
  privateDiningFilterStateHeading: {
    color: "role.heading",
    fontSize: 20,
    fontWeight: 600,
    ml: { base: 0, md: 4 },
    mt: { base: 4, md: 0 },
    textTransform: "capitalize",
  },
  pd_landing_home_activeText: {
    color: "role.heading",
    fontSize: { base: 28, md: 45 },
    fontWeight: 500,
    textAlign: "center",
    textTransform: "uppercase",
  },
  pd_landing_home_subText: {
    color: "role.body",
    fontSize: { base: 14, lg: 20 },
    textAlign: "center",
  },
  pd_landing_locationHeaderName: {
    color: "role.heading",
    fontSize: { base: 16, lg: 20 },
    fontWeight: 500,
    textTransform: "capitalize",
  },
  pd_landing_locationHeaderChangeLoc: {
    color: "role.action",
    fontSize: 16,
    fontWeight: 600,
    textTransform: "capitalize",
  },
  pd_landing_menuTabs_itemLabel: ({ isActive }: SlotProps) => ({
    ...capitals,
    color: isActive ? "white" : "role.body",
    fontWeight: 500,
  }),
  pd_landing_dropdown_activeLable: ({ isActive }: SlotProps) => ({
    ...capitals,
    color: isActive ? "role.body" : "white",
    fontSize: "md",
    fontWeight: 500,
  }),
  pd_landing_stickyContainer_label: {
    color: "role.body",
    fontSize: { base: "xs", md: "md" },
    fontWeight: 300,
    lineHeight: 5,
    maxWidth: { base: 80, md: "360px" },
    mt: { base: 1, lg: 0 },
    textAlign: { base: "center", md: "left" },
    wordBreak: "break-word",
  },
  pd_landing_makeAReq_ctaText: {
    ...capitals,
    color: "white",
    fontSize: { base: "sm", md: "xl" },
  },
  pd_landing_eventGuideCTA_text: { color: "primary.100", fontSize: 16, fontWeight: 500 },
  pd_landing_floorPlanLink_text: { color: "role.body", fontSize: 14, lineHeight: 4 },
  pd_landing_floorPlan_viewGalleryLink: { ...link, textDecoration: "underline" },
} satisfies Slots;

export const privateDiningTexts = { ...requestTexts, ...landingTexts };

const centred = { alignItems: "center", justifyContent: "center" } satisfies StyleRecord;
const card = { bg: "role.card", borderRadius: 8, p: 4 } satisfies StyleRecord;
const action = {
  ...centred,
  borderColor: "primary.100",
  borderRadius: 4,
  borderWidth: 1,
  minHeight: "44px",
  px: 4,
  py: 2,
} satisfies StyleRecord;
const filled = { ...action, bg: "primary.100" } satisfies StyleRecord;

export const privateDiningLayout = {
  pd_makeRequest_container: { alignSelf: "center", maxWidth: "720px", width: "100%" },
  pd_requestForm_Tabs_Container: { bg: "pdRequestFormBG" },
  pd_requestFlow_form_tabBG: ({ isActive, isCompleted }: SlotProps) => ({
    ...centred,
    bg: isActive || isCompleted ? "primary.100" : "role.faint",
    borderRadius: "full",
    boxSize: { base: 5, md: 8 },
  }),
  pd_requestFlow_form_tabActiveBorder: ({ isActive }: SlotProps) => ({
    bg: isActive ? "requestFormTabActiveItem" : "transparent",
    borderTopRadius: 4,
    height: 1,
    mt: { base: 3, md: 4 },
    width: "100%",
  }),
  pd_request_eventDetails_inputContainer: ({ errorMessage, isActive }: SlotProps) => ({
    alignItems: "center",
    borderColor: errorMessage ? "role.error" : isActive ? "primary.100" : "role.line",
    borderRadius: 6,
    borderWidth: 1,
    px: 3,
    py: 4,
  }),
  pd_request_eventDetails_selectTime_container: {
    alignItems: "center",
    borderColor: "role.line",
    borderRadius: 6,
    borderWidth: 1,
    justifyContent: "space-between",
    mx: 5,
    px: 3,
    py: 4,
  },
  pd_request_contactDetails_userInfo: { ...card, bg: "role.panel" },
  pd_request_contactDetails_specialReq: card,
  pd_reviewDetails_container: card,
  pd_reviewDetails_messageRegardingRequest: { ...card, bg: "role.panel" },
  privateDiningModalCancelCTA: action,
  privateDiningModalConfirmCTA: filled,
  pd_confirmationText_Container: { ...card, alignItems: "center", space: 2 },
  pd_actionSheetBorderRadius: 16,

  pd_select_restaurant_brand_logo: { height: "50px", width: "166px" },
  privateDiningDropdownRadius: 6,
  privateDiningLocationDropdownBox: {
    ...centred,
    bg: "role.panel",
    px: { base: 6, md: 16 },
    py: 4,
  },
  privateDiningLocationDropdownSelectBox: {
    borderColor: "role.line",
    borderRadius: 6,
    borderWidth: 1,
    width: { base: "100%", md: "400px" },
  },
  privateDiningLocationItemHStack: {
    alignItems: "flex-start",
    borderBottomWidth: 1,
    borderColor: "role.line",
    justifyContent: "space-between",
    m: { base: 0, md: 4 },
    px: { base: 0, md: 4 },
    py: { base: 6, md: 4 },
  },
  privateDiningLocationSelectionBtn: { ...filled, bg: "role.action", px: 10 },

  pd_landing_menuTabs_container: { alignItems: "center", flexWrap: "wrap", space: 2 },
  pd_landing_menuTabs_Item: ({ isActive }: SlotProps) => ({
    bg: isActive ? "primary.100" : "transparent",
    borderRadius: 8,
    px: 4,
    py: 1.5,
  }),
  pd_landing_menuDropdown: { bg: "pdLandingDropdownInActive", width: "100%" },
  pd_landing_menuDropdown_summary: ({ isExpanded }: SlotProps) => ({
    alignItems: "center",
    bg: isExpanded ? "pdLandingDropdownInActive" : "pdLandingDropdownActive",
    justifyContent: "space-between",
    px: 5,
    py: 3,
  }),
  pd_landing_noLocation_selectCTA: { ...filled, px: 8 },
  pd_landing_stickyFooter_container: {
    alignItems: "center",
    bg: "role.card",
    direction: { base: "column-reverse", lg: "row" },
    justifyContent: "space-between",
    px: { base: 5, md: 32 },
    py: { base: 3, md: 7 },
    shadow: 14,
  },
  pd_landing_eventGuideContainer: { ...centred, px: 5, py: 10 },
  pd_landing_eventGuideCTA: { ...action, bg: "role.card" },
  pd_landing_eventGuideCTA_body: { alignItems: "center", space: 3 },
  pd_landing_floorPlanLinksSection: { ...centred, space: 6 },
  pd_landing_floorPlan_showGalleryLink: { alignSelf: "center", mt: 4 },
} satisfies Slots;

const buttonLabel = { color: "white", fontSize: 16, fontWeight: 400 } satisfies StyleRecord;
const outline = {
  bg: "transparent",
  borderColor: "primary.100",
  borderWidth: 2,
  _hover: { bg: "transparent" },
  _pressed: { bg: "background.100" },
  _text: { ...buttonLabel, color: "primary.100" },
} satisfies StyleRecord;

export const privateDiningButtons = {
  pd_Header_LoginButton: {
    bg: "transparent",
    _text: { color: "role.onHeader", fontSize: 14, textTransform: "uppercase" },
  },
  pd_requestForm_Footer_cancalCTA: outline,
  pd_requestForm_Footer_ContinueCTA: {
    bg: "primary.100",
    px: { base: 3, md: 12 },
    _text: buttonLabel,
  },
  pd_confirmation_backToHomeCTA: { ...outline, mt: { md: 5 }, px: 12 },
  pd_landing_stickyFooter_pdReqCTA: { bg: "primary.100", px: 8 },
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

export const privateDiningInputs = {
  pd_request_contactDetails_input: { borderRadius: 6 },
  pd_request_eventDetails_noOfGuestinput: { borderRadius: 6 },
  pd_request_eventDetails_SplRequest: { borderRadius: 8 },
} satisfies Slots;

export const privateDiningModals = {
  pd_cancelModal: { ...centred, borderRadius: 4, maxWidth: "335px", px: 6, py: 8 },
} satisfies Slots;

const dropdown = {
  bg: "white",
  borderColor: "#E4E4E4",
  borderRadius: 8,
  borderWidth: 1,
  maxHeight: "235px",
  overflowY: "auto",
} satisfies StyleRecord;

export const privateDiningPopovers = {
  pd_request_contactDetails_dopTooltip: { bg: "#6C686B", borderRadius: 8 },
  pd_request_contactDetails_phoneType: {
    bg: "white",
    borderRadius: 8,
    borderWidth: 0,
    px: 4,
    py: 6,
    shadow: 13,
  },
  pd_request_eventDetails_menuPrefDropdown: dropdown,
  pd_request_eventDetails_partySizeDropdown: dropdown,
  pd_request_eventDetails_purposDropdown: dropdown,
  pd_request_eventDetails_timeDropdown: {
    ...dropdown,
    borderColor: "transparent",
    borderRadius: 12,
    shadow: 10,
  },
} satisfies Slots;
