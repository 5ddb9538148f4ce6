import type { SlotProps } from "vornix/ui/style/theme-types";
import type { Slots } from "../slots";

export const accountPressables = {
  addEditCreditCard_add_pressable: { bg: "secondary.300", borderRadius: 8, width: "100%" },
  editFieldsConfirmationModalCTAPressable: {
    bg: "secondary.300",
    borderRadius: 8,
    px: 4,
    py: 3,
  },
  editFieldsSuccessModalCTAPressable: { bg: "secondary.300", borderRadius: 8, px: 4, py: 3 },
  myAccount_editFieldsConfirmationModalCancelCTAPressable: {},
  myAccount_infoList_changeOperation_container: {
    alignItems: "center",
    bg: "myAccountCardBackground",
    flexDirection: "row",
    mb: 3,
    px: 4,
    py: 5,
    shadow: 17,
  },
  myAccount_menuListItem_pressable: ({ isActive }: SlotProps) => {
    const fill = isActive ? "myAccountCardBackgroundActive" : "myAccountCardBackground";
    return {
      alignItems: "center",
      bg: fill,
      borderRadius: 8,
      flexDirection: "row",
      p: 4,
      _web: { bg: { base: "white", md: fill } },
    };
  },
  myAccount_order_history_order_details_modal_header_close_icon: {
    my: "auto",
    position: "absolute",
    right: 5,
  },
  myAccount_paymentOptions_addCard_Pressable: {
    bg: "secondary.300",
    borderRadius: 8,
    mt: 8,
    mx: 5,
    width: { base: "90%", md: "65%", lg: "50%" },
  },
  myAccount_paymentOptions_addGC_actionSheet_Add: ({ isDisabled }: SlotProps) => ({
    bg: isDisabled ? "themeDisableButton" : "secondary.300",
    borderRadius: 8,
    flex: 1,
    my: 1,
    width: "100%",
  }),
  myAccount_paymentOptions_checkBalanceCTA: {
    borderColor: "secondary.300",
    borderRadius: 8,
    borderWidth: 1.5,
    flex: 1,
    mr: 2,
    my: 1,
  },
} satisfies Slots;
