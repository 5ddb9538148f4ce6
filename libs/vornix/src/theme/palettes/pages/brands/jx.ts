import type { SlotProps } from "vornix/ui/style/theme-types";
import type { BrandPages } from "../page-slots";

const red = { color: "primary.100" } as const;
const round = { borderRadius: 10 } as const;
const smallPrint = { fontSize: { base: "xs", md: "sm" } } as const;

export const pages = {
  layout: {
    eClubConfirmationSignUpMobilePressable: round,
    eClubStickyCancelDesktopPressable: round,
    eClubStickyCancelMobilePressable: round,
    eClubStickySignUpDesktopPressable: round,
    eClubStickySignUpMobilePressable: round,
    pd_landing_menuTabs_Item: { px: 6 },
    pd_landing_stickyFooter_container: { bg: "#F6F6F6", shadow: { base: 14, md: 0 } },
    pd_requestForm_Tabs_Container: { bg: { base: "primary.100", md: "pdRequestFormBG" } },
    pd_requestFlow_form_tabActiveBorder: ({ isActive }: SlotProps) => ({
      bg: isActive ? { base: "white", md: "requestFormTabActiveItem" } : "transparent",
    }),
    pd_requestFlow_form_tabBG: ({ isActive }: SlotProps) => ({
      bg: isActive
        ? { base: "white", md: "primary.100" }
        : { base: "rgba(255, 255, 255, 0.3)", md: "role.faint" },
    }),
  },
  texts: {
    desktopBreadcrumbVariant: red,
    desktopLastBreadcrumbVariant: red,
    eClub_smsTextFooterLegalNoticeText: smallPrint,
    eClub_smsTextFooterText: smallPrint,
    globalBannerCareer: { fontWeight: 200 },
    joinEClubHeading: { fontSize: 28 },
    pd_landing_home_activeText: { ...red, fontSize: { base: 22, md: 45 }, fontWeight: 600 },
    pd_requestFlow_form_tabIndex: ({ isActive }: SlotProps) => ({
      color: { base: isActive ? "primary.100" : "white", md: "white" },
      pt: 1,
    }),
    pd_requestFlow_form_tabTitle: ({ isActive, isCompleted }: SlotProps) => ({
      color:
        isActive || isCompleted
          ? { base: "white", md: "#282C25" }
          : { base: "#F6F6F6", md: "role.faint" },
    }),
    pd_requestFlow_form_title: {
      color: { base: "white", md: "#70695C" },
      fontSize: { base: 18, md: 22 },
    },
  },
  slots: {
    Button: {
      variants: {
        EClubUnsubscribeSubmitButton: { _hover: { bg: "primary.100" }, _text: { fontWeight: 300 } },
        pd_Header_LoginButton: {
          px: "17px",
          py: "10px",
          _text: { color: "white", fontWeight: 400 },
        },
        pd_requestForm_Footer_cancalCTA: { _text: { pt: 1 } },
        pd_requestForm_Footer_ContinueCTA: { _text: { pt: 1 } },
      },
    },
    PopoverContent: {
      variants: { pd_request_contactDetails_dopTooltip: { bg: "role.muted" } },
    },
  },
} satisfies BrandPages;
