import type { SlotProps } from "vornix/ui/style/theme-types";
import type { BrandPages } from "../page-slots";

const plain = { fontFamily: "Karla-Regular" };

export const pages = {
  // White texts stand on it.
  colors: { pdLandingNoLocationContainer: "role.dark" },
  texts: {
    pd_contactDetails_userInfoExtras: plain,
    pd_contactDetails_userInfoName: { fontFamily: "Karla-Bold" },
    pd_landing_home_activeText: { color: "white", fontSize: { base: 32, md: 45 } },
    pd_landing_home_subText: { color: "#DEDEDE" },
    pd_landing_menuTabs_itemLabel: ({ isActive }: SlotProps) => ({
      color: isActive ? "white" : "primary.100",
    }),
    pd_requestFlow_form_title: { ...plain, color: "role.text" },
    pd_reviewDetailsSplReqData: plain,
    pd_reviewDetailsSplReqTitle: { fontFamily: "Karla-Medium" },
  },
} satisfies BrandPages;
