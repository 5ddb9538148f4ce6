import { createPressable } from "../elements/create-pressable";

/** One of several actions that a sheet offers. */
export const ActionsheetItem = createPressable("ActionsheetItem", {
  baseStyle: {
    justifyContent: "center",
    minH: "48px",
    px: 2,
    py: 3,
    rounded: "md",
    width: "100%",
    _pressed: { bg: "gray.100" },
    _disabled: { opacity: 0.5 },
    _text: { fontSize: "md" },
  },
});
