import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import { onBrightPicture } from "../eclub";
import type { BrandPages } from "../page-slots";

const plain = { fontFamily: "Montserrat-Regular" };
const strong = { fontFamily: "Montserrat-Medium" };
const pale = { bg: "#E9EAEC" } satisfies StyleRecord;
const dropdown = { ...pale, borderColor: "transparent", shadow: 15 } satisfies StyleRecord;
const dish = { color: "primary.100", whiteSpace: { md: "nowrap" } } satisfies StyleRecord;

export const pages = {
  colors: { happyHourLocationBannerBgColor: "role.dark", requestFormTabActiveItem: "#FFFFFF" },
  layout: {
    ...onBrightPicture.layout,
    pd_request_eventDetails_inputContainer: ({ errorMessage, isActive }: SlotProps) => ({
      ...pale,
      borderColor: errorMessage ? "role.error" : isActive ? "primary.100" : "transparent",
    }),
    pd_requestForm_Tabs_Container: { bg: "role.heading" },
    pd_requestFlow_form_tabBG: ({ isActive }: SlotProps) => ({
      bg: isActive ? "role.panel" : "transparent",
      borderColor: "role.panel",
      borderWidth: 1,
    }),
  },
  texts: {
    ...onBrightPicture.texts,
    eClub_newsTextHeading: { letterSpacing: -0.3 },
    globalBannerCareer: { color: "#B3C3D4", fontWeight: 100 },
    hh_columnItemTitle: { color: "#242831", whiteSpace: { md: "nowrap" } },
    hh_disclaimer_footer: { fontWeight: 100 },
    hh_location_banner_rest_name: { color: "white" },
    hh_location_banner_rest_timings: { color: "role.panel" },
    hh_twoColumnProductsDescription: { color: "primary.100", fontWeight: 200 },
    hh_twoColumnProductsDisplayName: dish,
    hh_twoColumnProductsPrice: dish,
    joinEClubHeading: { ...plain, color: "primary.100", width: { base: "80%", md: "60%" } },
    pd_contactDetails_userInfoExtras: plain,
    pd_landing_dropdown_activeLable: ({ isActive }: SlotProps) => ({
      ...strong,
      color: isActive ? "primary.100" : "white",
    }),
    pd_landing_home_activeText: {
      ...strong,
      color: "primary.100",
      fontSize: { base: 22, md: 45 },
    },
    pd_landing_menuTabs_itemLabel: ({ isActive }: SlotProps) => ({
      ...strong,
      color: isActive ? "white" : "primary.100",
    }),
    pd_landing_stickyContainer_label: { color: "#404040" },
    pd_request_contactDetails_dobTooltip: plain,
    pd_request_eventDetails_dineInDate_tooltip: plain,
    pd_requestFlow_form_tabIndex: ({ isActive }: SlotProps) => ({
      color: isActive ? "role.heading" : "role.panel",
    }),
    pd_requestFlow_form_tabTitle: ({ isActive, isCompleted }: SlotProps) => ({
      color: isActive || isCompleted ? "white" : "#787D88",
    }),
    pd_requestFlow_form_title: { ...plain, color: "white" },
    pd_reviewDetailsSplReqData: plain,
    pd_reviewDetailsSplReqTitle: plain,
    privateDiningFilterStateHeading: { color: "#020001" },
  },
  slots: {
    Button: {
      variants: { hh_location_banner_change_location: { _text: { color: "white" } } },
    },
    Input: {
      variants: {
        pd_request_contactDetails_input: pale,
        pd_request_eventDetails_noOfGuestinput: pale,
        pd_request_eventDetails_SplRequest: pale,
      },
    },
    PopoverContent: {
      variants: {
        pd_request_contactDetails_dopTooltip: { bg: "#6B7280" },
        pd_request_contactDetails_phoneType: pale,
        pd_request_eventDetails_menuPrefDropdown: dropdown,
        pd_request_eventDetails_partySizeDropdown: dropdown,
        pd_request_eventDetails_purposDropdown: { ...pale, shadow: 15 },
        pd_request_eventDetails_timeDropdown: pale,
      },
    },
  },
} satisfies BrandPages;
