import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import { onBrightPicture } from "../eclub";
import type { BrandPages } from "../page-slots";

const bronze = { color: "primary.100" } satisfies StyleRecord;
const ink = { color: "#303030" } satisfies StyleRecord;
const plain = { fontFamily: "Lato-Regular" };
const smallPrint = { ...ink, fontSize: { base: "xs", md: "sm" }, fontWeight: 400 } as const;
const dropdown = { borderColor: "transparent", shadow: 15 } satisfies StyleRecord;

export const pages = {
  layout: {
    ...onBrightPicture.layout,
    pd_requestForm_Tabs_Container: { bg: "role.dark" },
  },
  texts: {
    ...onBrightPicture.texts,
    eClub_smsText: { fontWeight: 400 },
    eClub_smsTextFooterLegalNoticeText: smallPrint,
    eClub_smsTextFooterText: smallPrint,
    eClub_TnCs_privacy_policy_text: { color: "#8E774D", fontWeight: 400 },
    joinEClubHeading: {
      ...bronze,
      fontFamily: "SortsMillGoudy-Regular",
      fontSize: { base: 22, md: 32, lg: 40 },
      fontWeight: 400,
      width: "auto",
    },
    pd_confirmation_email: { color: "role.text" },
    pd_confirmation_salesMessage: { maxWidth: { md: "387px" } },
    pd_confirmation_title: bronze,
    pd_contactDetails_userInfoExtras: { ...ink, ...plain },
    pd_landing_dropdown_activeLable: ({ isActive }: SlotProps) => ({
      ...plain,
      color: isActive ? "role.heading" : "white",
    }),
    pd_landing_floorPlanLink_text: bronze,
    pd_landing_home_activeText: { ...plain, color: "#2A2C25" },
    pd_landing_locationHeaderChangeLoc: { ...bronze, ...plain },
    pd_landing_locationHeaderName: bronze,
    pd_landing_menuTabs_itemLabel: ({ isActive }: SlotProps) => ({
      ...plain,
      color: isActive ? "white" : "primary.100",
    }),
    pd_landing_stickyContainer_label: { color: "#282728" },
    pd_request_contactDetails_InputTitle: bronze,
    pd_request_eventDetails_InputTitle: bronze,
    pd_requestFlow_form_tabTitle: ({ isActive, isCompleted }: SlotProps) => ({
      color: isActive || isCompleted ? "#EFEDE9" : "#B09C79",
      fontWeight: isActive ? 500 : 400,
    }),
    pd_requestFlow_form_title: { ...plain, color: "white" },
    pd_reveiwDetails_restName: { color: "role.text", fontFamily: "Lato-Bold" },
    pd_reviewDetailsSplReqData: ({ isFromConfirmation }: SlotProps) => ({
      ...plain,
      color: isFromConfirmation ? "role.text" : "#808080",
    }),
    pd_reviewDetailsSplReqTitle: ink,
  },
  slots: {
    PopoverContent: {
      variants: {
        pd_request_contactDetails_dopTooltip: { bg: "#812F36" },
        pd_request_eventDetails_menuPrefDropdown: { ...dropdown, bg: "role.card" },
        pd_request_eventDetails_partySizeDropdown: { ...dropdown, bg: "role.card" },
        pd_request_eventDetails_purposDropdown: dropdown,
      },
    },
  },
} satisfies BrandPages;
