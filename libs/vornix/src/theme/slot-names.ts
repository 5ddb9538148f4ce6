import type { ComponentKey } from "vornix/ui/style/theme-types";
import type { Container, PageSlots } from "./palettes/pages/page-slots";
import type { sharedComponents as paletteComponents } from "./palettes/shared/components";
import type { kitTexts } from "./palettes/shared/kit-texts";
import type { pictures } from "./palettes/shared/pictures";
import type { sharedComponents } from "./shared/shared-components";

/** The styles of the elements. On web pages, some containers have the variants of `Box`, too. */
type Components = ReturnType<typeof sharedComponents> &
  ReturnType<typeof paletteComponents> &
  PageSlots &
  Record<Container, PageSlots["Box"]> &
  typeof pictures & { Text: { variants: ReturnType<typeof kitTexts> } };

type SlotName<Key> = Key extends keyof Components ? keyof Components[Key]["variants"] : never;

/** Variants that screens use, but that no theme defines. */
type UnstyledSlot =
  | "OrderInfoBannerCartIconBox"
  | "bodyM"
  | "brandMinimalHeader"
  | "breadSticksBannerImageBox"
  | "breadsticksCheckoutBannerNumberText"
  | "breadsticksCheckoutBannerText"
  | "categoryBox"
  | "globalBanner"
  | "joinWaitlist_Header_Container"
  | "locationSearchActiveTab"
  | "mobileGiftCardBrandLogo"
  | "myAccount_add_edit_credit_card_cta_wrapper"
  | "myAccount_add_edit_credit_card_wrapper"
  | "myAccount_paymentOptions_gc_isRefershing"
  | "myAccount_userInfoCard_container"
  | "orderHistoryDetails_basicDetails_HStack"
  | "reservationShareIconText"
  | "pd_Header_Container"
  | "restaurantDetails_PoliteNotice_Desc"
  | "restaurantDetails_PoliteNotice_Title"
  | "restaurantDetails_RestTime_HStack"
  | "restaurantDetails_RestTime_HoursLegend_HStack"
  | "restaurantDetails_RestTime_RestClosed_Box"
  | "restaurantDetails_RestTimings_List_HStack"
  | "restaurantDetails_RestTimings_SelectedDay_HStack"
  | "selectLocationDropDownBox"
  | "smartRecommendationModalHeadingContainer"
  | "snackBar"
  | "temperatureSlider"
  | "terms_conditions_container"
  | "togoDeliveryOrderSettingsEditCTAText";

/** Variants that the UI kit defines itself. */
type KitVariant = "solid" | "outline" | "ghost" | "link" | "underlined" | "unstyled";

/** Adds the variants to the type of the UI kit's `variant` prop. */
declare module "vornix/ui/style/style-types" {
  interface ThemeTokens {
    variants: { [Key in ComponentKey]: SlotName<Key> | UnstyledSlot | KitVariant };
  }
}
