import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Slots } from "../slots";

const filled = {
  bg: "role.accent",
  _hover: { bg: "role.accentDark" },
  _pressed: { bg: "role.accentDark" },
  _text: { color: "white" },
} satisfies StyleRecord;

export const kitButtons = {
  solid: filled,
  outline: {
    borderColor: "role.accent",
    _pressed: { bg: "background.100" },
    _text: { color: "role.accent" },
  },
  ghost: { _pressed: { bg: "transparent" } },
  link: {
    _pressed: { bg: "transparent" },
    _text: {
      color: "secondary.300",
      fontSize: "md",
      fontWeight: 500,
      letterSpacing: -0.3,
      lineHeight: 6,
      textAlign: "center",
      textTransform: "uppercase",
    },
  },
  ErrorDialogOKButton: filled,
  criticalModeOrderCTA: filled,
  confirmBtnBorderRadius: { borderRadius: 8 },
  infoToolTipBtn: filled,
  loginPopUpBtn: {
    ...filled,
    borderRadius: 4,
    height: 12,
    _text: { color: "white", fontWeight: 400 },
  },
  socialLoginBtn: {
    bg: "transparent",
    borderColor: "role.line",
    borderRadius: 4,
    borderWidth: 1,
    mb: 4,
    _text: { color: "role.body", fontWeight: 400 },
  },
  camAccessBtn: {
    bg: "secondary.300",
    mt: "27px",
    mx: 5,
    py: "18px",
    _text: {
      color: "white",
      fontSize: 18,
      fontWeight: 400,
      lineHeight: 6,
      textTransform: "uppercase",
    },
  },
} satisfies Slots;
