import type { SlotProps } from "vornix/ui/style/theme-types";
import { onBrightPicture } from "../eclub";
import type { BrandPages } from "../page-slots";

const taupe = { color: "role.muted" } as const;

export const pages = {
  layout: onBrightPicture.layout,
  texts: {
    ...onBrightPicture.texts,
    eClub_newsTextHeading: taupe,
    eClub_newsTextSubHeading: taupe,
    eClub_smsText: taupe,
    eClubConfirmationThanksDesc: { display: "none" },
    globalBannerCareer: { ...taupe, fontWeight: 200 },
    joinEClubHeading: {
      ...taupe,
      fontFamily: "A38-Bold",
      fontSize: { base: 24, md: 42 },
      width: "auto",
    },
    pd_contactDetails_userInfoExtras: { ...taupe, fontFamily: "Barlow-Regular" },
    pd_contactDetails_userInfoName: taupe,
    pd_landing_dropdown_activeLable: ({ isActive }: SlotProps) => ({
      color: isActive ? "#838383" : "white",
    }),
    pd_landing_home_activeText: { fontSize: { base: 22, md: 45 } },
    pd_landing_menuTabs_itemLabel: ({ isActive }: SlotProps) => ({
      color: isActive ? "white" : "#838383",
    }),
    pd_requestFlow_form_tabTitle: ({ isActive, isCompleted }: SlotProps) => ({
      color: isActive || isCompleted ? "role.text" : "role.faint",
    }),
    privateDiningFilterStateHeading: { color: "#2A2C25" },
  },
  slots: {
    PopoverContent: { variants: { pd_request_contactDetails_dopTooltip: { bg: "#706A5E" } } },
  },
} satisfies BrandPages;
