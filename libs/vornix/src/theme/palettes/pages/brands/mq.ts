import type { SlotProps } from "vornix/ui/style/theme-types";
import type { BrandPages } from "../page-slots";

const plain = { fontFamily: "Karla-Regular" };

export const pages = {
  colors: { pdLandingNoLocationContainer: "role.dark" },
  texts: {
    globalBannerCareer: { fontWeight: 100 },
    pd_cancelModalCancelConfirmText: plain,
    pd_cancelModalCancelCTAText: plain,
    pd_cancelModalMessage: plain,
    pd_confirmation_emailText: plain,
    pd_confirmation_salesMessage: plain,
    pd_contactDetails_userInfoExtras: plain,
    pd_contactDetails_userInfoName: { fontFamily: "Karla-Bold" },
    pd_landing_home_activeText: { color: "white", fontSize: { base: 32, md: 45 } },
    pd_landing_home_subText: { color: "#DEDEDE" },
    pd_landing_menuTabs_itemLabel: ({ isActive }: SlotProps) => ({
      color: isActive ? "white" : "primary.100",
    }),
    pd_request_contactDetails_dobTitle: plain,
    pd_request_contactDetails_dobTooltip: plain,
    pd_request_contactDetails_InputTitl_Optional_text: plain,
    pd_request_contactDetails_InputTitle: plain,
    pd_request_eventDetails_dineInDate_subMessage: plain,
    pd_request_eventDetails_dineInDate_tooltip: plain,
    pd_requestFlow_form_title: { ...plain, color: "role.text" },
    pd_reviewDetails_eventInfoData: plain,
    pd_reviewDetails_eventInfoTitle: plain,
    pd_reviewDetails_restAddress: plain,
    pd_reviewDetails_restPhoneNum: plain,
    pd_reviewDetails_text_messageRegardingRequest: plain,
    pd_reviewDetails_title: plain,
    pd_reviewDetailsSplReqData: ({ isFromConfirmation }: SlotProps) => ({
      ...plain,
      color: isFromConfirmation ? "role.text" : "role.muted",
    }),
  },
} satisfies BrandPages;
