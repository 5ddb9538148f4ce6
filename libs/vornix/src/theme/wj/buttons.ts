import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../merge-brand";

const red = { bg: "primary.100", borderColor: "primary.100" } satisfies StyleRecord;
const thickLine = { borderWidth: 2 };
const joinButton = {
  ...thickLine,
  height: { base: "48px", lg: "52px" },
  py: 2,
  width: { base: "100%", lg: "282px" },
};

export const buttons = {
  Button: {
    variants: {
      FullBottomButton: {
        bg: "primary.100",
        py: 4,
        _text: { fontFamily: "bodyBold", fontWeight: 600, lineHeight: undefined, m: 0 },
      },
      joinWaitlist_Header_LoginButton: {
        ...thickLine,
        bg: "white",
        borderColor: "role.heading",
        _text: {
          color: "role.heading",
          fontFamily: "bodyBold",
          fontSize: 16,
          fontWeight: 500,
          textTransform: "uppercase",
        },
        _web: { px: { base: "10px", lg: "24px" }, py: { base: "6px", lg: "8px" } },
      },
      locationsInfographicLoginButton: { bg: "primary.100" },
      menuButton: {
        pb: 1,
        pt: 2,
        _text: { fontFamily: "bodyBold", fontWeight: 400 },
        _web: { pt: "7px" },
      },
      mpHeaderBtn: ({ viewCheckError }: SlotProps) => ({
        bg: "white",
        borderColor: "role.heading",
        borderRadius: 6,
        borderWidth: viewCheckError ? 0 : 2,
        _hover: { bg: "#E5EEDC" },
        _pressed: { bg: "#E5EEDC" },
        _web: { px: "24px", py: 2 },
      }),
      orderOnlineBtnExternalLink: {
        ...red,
        _hover: { bg: "primary.100" },
        _pressed: { bg: "primary.100" },
      },
      wjHeaderButton: ({ isLoggedIn }: SlotProps) => ({
        ...(isLoggedIn
          ? { bg: "transparent", borderWidth: 0, px: { base: 3, md: 5 } }
          : {
              ...thickLine,
              bg: "white",
              borderColor: "black",
              px: { base: 3, md: 4 },
              _hover: { bg: "gray.100" },
              _pressed: { bg: "gray.200" },
            }),
        borderRadius: 6,
        height: 10,
        minWidth: "100px",
        py: { base: 3, md: 0 },
        _text: { color: "black", fontFamily: "Terfens-Medium", textTransform: "uppercase" },
      }),
    },
  },
  Pressable: {
    variants: {
      joinWaitlist_CTA_Cancel_Button: { ...joinButton, borderColor: "role.heading" },
      joinWaitlist_CTA_JW_Button: ({ disabled }: SlotProps) => ({
        ...joinButton,
        ...(disabled ? { bg: "#909090", borderColor: "#909090" } : red),
      }),
      joinWaitlist_Guests_Number_Container: ({ selected }: SlotProps) => ({
        ...(selected ? red : { borderColor: "#D5D5D5" }),
        borderRadius: 32,
        height: { base: "40px", lg: "52px" },
        width: { base: "40px", lg: "52px" },
      }),
      mpPayCTA: { bg: "primary.100" },
      restaurantDetails_ActionButtons_ApplyNowButton: thickLine,
      restaurantDetails_ActionButtons_ViewMenuButton: thickLine,
      restaurantDetails_OrderButtonSection_OrderNowButton: red,
    },
  },
} satisfies OwnComponents;
