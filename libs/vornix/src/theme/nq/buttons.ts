import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../merge-brand";

const darkerOnHover = { _hover: { bg: "#671B63" }, _pressed: { bg: "primary.100" } } as const;
const tallOnWeb = { _web: { minHeight: "48px" } };
const boldLabel = { _text: { fontFamily: "headingSecondary" } };

const orderOnline =
  (fromLg: { mb: number; onWeb: number | string }) =>
  ({ isMacOS }: SlotProps) => ({
    p: 0,
    _text: {
      fontFamily: "headingSecondary",
      fontSize: "lg",
      fontWeight: 300,
      m: 2,
      mb: { base: 2, lg: fromLg.mb },
      _web: {
        fontSize: 13,
        letterSpacing: -1,
        mb: isMacOS ? { base: "8px", lg: 2 } : { base: "10px", lg: fromLg.onWeb },
        mt: isMacOS ? "10px" : { base: "12px", lg: "10px" },
        py: 0.5,
      },
    },
  });

export const buttons = {
  Button: {
    variants: {
      addBtnPadding: ({ isMacOS }: SlotProps) => ({
        ...boldLabel,
        _web: { pb: isMacOS ? "8px" : { base: "8px", lg: "10px" } },
      }),
      addMoreItemsButton: { _web: { py: 2 } },
      addToCartSolidButton: ({ isMacOS }: SlotProps) => ({
        _web: { pb: { lg: isMacOS ? 5 : "10px" } },
      }),
      cartItemActionButton: {
        _text: {
          fontFamily: "headingSecondary",
          fontSize: 18,
          letterSpacing: -1,
          _web: { fontWeight: 300 },
        },
      },
      cartItemRemoveBtn: boldLabel,
      changeLocationLink: {
        mt: 0.5,
        p: 0,
        _hover: { _text: { textDecoration: "underline" } },
        _pressed: { bg: "transparent" },
        _text: {
          color: "role.highlight",
          fontWeight: 400,
          letterSpacing: -0.3,
          lineHeight: 6,
          textTransform: "uppercase",
          _web: { fontSize: "xs" },
        },
      },
      confirmationGradientButton: { width: undefined },
      confirmAndAddToCartButton: darkerOnHover,
      defaultBannerBtn: { borderColor: "primary.200", _web: { minWidth: 134, mt: null, px: 4 } },
      ErrorDialogOKButton: darkerOnHover,
      FullBottomButton: { _text: { fontWeight: 300, letterSpacing: -0.5 } },
      ghost: { _hover: { bg: "background.100" } },
      joinWaitlist_Header_LoginButton: {
        _web: { px: { base: "10px", lg: "17px" }, py: { base: "6px", lg: "10px" } },
      },
      link: { _text: { color: "role.highlight" } },
      locationListItemButton: {
        _text: { fontFamily: "headingSecondary", fontSize: 14, fontWeight: 300 },
      },
      locationsInfographicLoginButton: { _text: { fontSize: 18 } },
      loginPopUpBtn: { ...darkerOnHover, _web: { height: null } },
      menuButton: { _text: { fontFamily: "body", _web: { fontSize: { base: 12, md: 14 } } } },
      mpHeaderBtn: { borderRadius: 0, _hover: { bg: "#E5EEDC" }, _pressed: { bg: "#E5EEDC" } },
      orderOnlineBtn: orderOnline({ mb: 0, onWeb: "8px" }),
      orderOnlineBtnExternalLink: orderOnline({ mb: 0.5, onWeb: 0.5 }),
      outline: { _hover: { bg: "#EDDAEC" }, _pressed: { bg: "#EDDAEC" } },
      pillButton: { _web: { borderRadius: "20px" } },
      refreshIcon: { borderColor: "role.highlight" },
      socialLoginBtn: {
        borderColor: "rgb(53,88,156)",
        _hover: { bg: "white" },
        _text: { color: "rgb(53,88,156)" },
      },
      solid: darkerOnHover,
      viewMenuBtn: ({ isMacOS, isViewMenu }: SlotProps) => ({
        _text: {
          _web: { mt: isMacOS ? "11px" : "13px", py: isViewMenu && !isMacOS ? "1.5px" : 0 },
        },
      }),
      viewMenuBtnExternalLink: ({ isMacOS }: SlotProps) => ({
        _text: { _web: { mt: isMacOS ? "11px" : "13px" } },
      }),
      wcacPrimaryBtn: { _hover: { bg: "role.highlight" } },
      wcacSecondaryBtn: {
        borderColor: "role.highlight",
        _hover: { bg: "background.100" },
        _pressed: { bg: "background.100" },
        _text: { color: "role.highlight", fontWeight: 200 },
      },

      menuSearchModalCloseButtonContainer: {
        _web: {
          borderRadius: "8px",
          height: "48px",
          mr: { base: "20px", md: "40px", lg: "110px" },
          mt: "26px",
          width: "48px",
        },
      },
    },
  },
  Pressable: {
    variants: {
      editFieldsConfirmationModalCTAPressable: null,
      editFieldsSuccessModalCTAPressable: null,
      jwcPreOrderBtn: { bg: { base: "#A2402A", lg: "white" }, _web: { my: 2 } },
      myAccount_infoList_changeOperation_container: {
        bg: { base: "myAccountCardBackground", md: "#F6F6F6" },
      },
      myAccount_paymentOptions_addGC_actionSheet_Add: { _web: { my: 0 } },
      reservationPickerBtn: { _web: { alignItems: null, px: 4, py: 4 } },
      restaurantDetails_ActionButtons_ApplyNowButton: tallOnWeb,
      restaurantDetails_ActionButtons_ViewMenuButton: { ...tallOnWeb, py: 4 },
      restaurantDetails_OrderButtonSection_OrderNowButton: tallOnWeb,
      restaurantDetails_RestTimings_WeekDayIconButton: ({ selectedDay }: SlotProps) => ({
        bg: selectedDay
          ? "restaurantTimingWeekDayTextColor"
          : "restaurantDetailsNotSelectedWeekDayColor",
      }),
      restaurantDetails_RestWaitlist_JoinWaitlistButton: tallOnWeb,
      suggestedSearchPill: { bg: "white", borderRadius: 50 },
    },
  },
} satisfies OwnComponents;
