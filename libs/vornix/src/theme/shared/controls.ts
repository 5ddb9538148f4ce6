import type { StyleRecord } from "vornix/ui/style/style-types";
import { borderRadiusValue } from "./slot-radii";
import type { Slots } from "./slots";

export const fieldBase = {
  borderColor: "role.line",
  _expanded: { borderColor: "role.muted" },
  _focus: { borderColor: "role.muted" },
  _invalid: { borderColor: "role.error" },
} satisfies StyleRecord;

export const fieldError = { _text: { color: "role.error" } } satisfies StyleRecord;

export const inputs = {
  borderRadiusValue,
  outline: { borderRadius: 4 },
  inputWithPlaceHolder: {
    borderColor: "themeTextFieldBoundary",
    borderRadius: 8,
    borderWidth: 1,
    px: 3,
    py: 3,
    _focus: { borderColor: "role.muted" },
  },
  menuSearchInputContainer: { borderRadius: 8 },
  myAccountInputForm: {},
} satisfies Slots;

export const selects = {
  borderRadiusValue,
  outline: { borderRadius: 4 },
  paymentOptions_addEditCC_addressDetails: { width: "100%" },
} satisfies Slots;

export const spinners = {
  paymentOptions_addGiftCard_addCardSpinner: {
    color: "white",
    my: 3.5,
    size: "sm",
    _web: { mb: { base: 4, md: 3 }, mt: { base: 5, md: 4 } },
  },
  paymentOptions_addGiftCard_checkBalanceSpinner: {
    color: "#BBBBBB",
    my: 3.5,
    size: "sm",
    _web: { mb: { base: 4, md: 3 }, mt: { base: 5, md: 4 } },
  },
} satisfies Slots;

export const checkboxes = {
  myAccount_checkbox_color: { colorScheme: "primary" },
  waitlist_checkbox_color: { colorScheme: "primary" },
} satisfies Slots;

export const switchBase = {
  onTrackColor: "primary.100",
  thumbColor: "#FFFFFF",
} satisfies StyleRecord;
