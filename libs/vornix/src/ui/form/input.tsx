/*
 * Defines the look of the one-line field, with its sizes and variants, once for the module and
 * hands it to `TextField`. There is no state or event handling here, so changes to behaviour
 * belong in `TextField`.
 */
import { defineTextField, TextField, type TextFieldProps } from "./text-field";

const kind = defineTextField("Input", {
  defaultProps: { placeholderTextColor: "gray.500", size: "md", variant: "outline" },
  baseStyle: {
    borderColor: "gray.300",
    color: "gray.900",
    fontFamily: "body",
    minH: "44px",
    px: 3,
    py: 2,
    _focus: { borderColor: "gray.600" },
    _invalid: { borderColor: "red.600" },
    _disabled: { opacity: 0.5 },
  },
  sizes: {
    sm: { fontSize: "sm" },
    md: { fontSize: "md" },
    lg: { fontSize: "lg" },
  },
  variants: {
    outline: { borderWidth: 1, rounded: "sm" },
    underlined: { borderBottomWidth: 1, px: 0 },
    unstyled: { minH: null, p: 0 },
  },
});

/** A field for one line of text. */
export function Input(props: TextFieldProps) {
  return <TextField kind={kind} {...props} />;
}
