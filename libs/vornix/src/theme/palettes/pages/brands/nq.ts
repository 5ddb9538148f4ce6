import type { SlotProps } from "vornix/ui/style/theme-types";
import type { BrandPages } from "../page-slots";

const plain = { fontFamily: "Now-Regular" };
const teal = { color: "role.highlight" } as const;

export const pages = {
  layout: {
    pd_landing_menuTabs_container: { space: 6 },
    pd_landing_menuTabs_Item: ({ isActive }: SlotProps) => ({
      borderRadius: 20,
      px: isActive ? 4 : 0,
      py: isActive ? 1.5 : 0,
    }),
  },
  texts: {
    eClub_newsTextHeading: { letterSpacing: -0.3 },
    globalBannerCareer: { fontWeight: 300 },
    pd_cancelModalCancelConfirmText: plain,
    pd_cancelModalCancelCTAText: plain,
    pd_confirmation_restPhoneNum: teal,
    pd_confirmation_title: teal,
    pd_contactDetails_userInfoExtras: plain,
    pd_landing_dropdown_activeLable: ({ isActive }: SlotProps) => ({
      color: isActive ? "role.text" : "white",
    }),
    pd_landing_eventGuideCTA_text: { textTransform: "uppercase" },
    pd_landing_floorPlan_viewGalleryLink: { display: "none" },
    pd_landing_floorPlanLink_text: teal,
    pd_landing_home_activeText: { color: "role.text" },
    pd_landing_locationHeaderChangeLoc: {
      color: { base: "role.highlight", lg: "primary.100" },
    },
    pd_landing_locationHeaderName: { color: "#404040" },
    pd_landing_menuTabs_itemLabel: ({ isActive }: SlotProps) => ({
      color: isActive ? "white" : "role.text",
    }),
    pd_request_eventDetails_locationChange: teal,
    pd_reveiwDetails_restName: { color: "role.text" },
    pd_reviewDetailsSplReqData: plain,
    privateDiningFilterStateHeading: { color: "#2A2C25" },
  },
  slots: {
    Button: {
      variants: {
        EClubUnsubscribeSubmitButton: {
          _hover: { bg: "#671B63" },
          _pressed: { bg: "primary.100" },
          _text: { fontWeight: 300 },
        },
        pd_confirmation_backToHomeCTA: { _text: { fontFamily: "Now-Medium" } },
        pd_Header_LoginButton: { _text: { color: "primary.100" } },
        pd_requestForm_Footer_ContinueCTA: { borderRadius: 6 },
      },
    },
    Input: {
      variants: {
        pd_request_contactDetails_input: plain,
        pd_request_eventDetails_noOfGuestinput: plain,
      },
    },
    PopoverContent: {
      variants: { pd_request_contactDetails_dopTooltip: { bg: "primary.100" } },
    },
  },
} satisfies BrandPages;
