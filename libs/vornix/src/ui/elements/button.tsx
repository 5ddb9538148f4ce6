import { createPressable } from "./create-pressable";

export const Button = createPressable("Button", {
  defaultProps: { size: "md", variant: "solid" },
  baseStyle: {
    alignItems: "center",
    direction: "row",
    justifyContent: "center",
    rounded: "sm",
    _disabled: { opacity: 0.5 },
    // Keeps long labels within the button.
    _text: { flexShrink: 1, fontWeight: "medium", minW: 0, textAlign: "center" },
  },
  sizes: {
    xs: { px: 3, py: 1.5, _text: { fontSize: "2xs" } },
    sm: { px: 3, py: 2, _text: { fontSize: "xs" } },
    // High enough for a finger without a `hitSlop`.
    md: { px: 3, py: 3.5, _text: { fontSize: "sm" } },
    lg: { px: 4, py: 3.5, _text: { fontSize: "md" } },
  },
  variants: {
    solid: { bg: "primary.100", _pressed: { bg: "primary.75" }, _text: { color: "white" } },
    outline: { borderColor: "gray.300", borderWidth: 1, _text: { color: "primary.100" } },
    ghost: { _pressed: { bg: "gray.100" }, _text: { color: "primary.100" } },
    link: { _text: { color: "primary.100" } },
    unstyled: { p: 0 },
  },
});
