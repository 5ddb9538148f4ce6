import { defineTextField, TextField, type TextFieldProps } from "./text-field";

const kind = defineTextField("TextArea", {
  defaultProps: { placeholderTextColor: "gray.500" },
  baseStyle: {
    borderColor: "gray.300",
    borderWidth: 1,
    color: "gray.900",
    fontFamily: "body",
    fontSize: "md",
    minH: "96px",
    px: 3,
    py: 2.5,
    rounded: "sm",
    textAlignVertical: "top",
    _focus: { borderColor: "gray.600" },
    _invalid: { borderColor: "red.600" },
    _disabled: { opacity: 0.5 },
  },
});

/** A field for several lines of text. */
export function TextArea(props: TextFieldProps) {
  return <TextField kind={kind} multiline {...props} />;
}
