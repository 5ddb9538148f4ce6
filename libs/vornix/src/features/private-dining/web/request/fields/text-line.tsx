/*
 * Wraps the shared input with this form's colors and sizes, and turns its border red while there
 * is an error message. Props from the caller are spread last and so override these defaults.
 */
import { Input } from "vornix/ui/form/input";
import type { TextFieldProps } from "vornix/ui/form/text-field";

interface TextLineProps extends TextFieldProps {
  /**
   * Only the accessibility label; no visible title is drawn here.
   */
  title: string;
  errorMessage?: string;
}

/** A text field in the style of the request form. */
export const TextLine = ({ title, errorMessage, value = "", ...input }: TextLineProps) => (
  <Input
    _focus={{ borderColor: errorMessage ? "#D30000" : "primary.100" }}
    accessibilityLabel={title}
    borderColor={errorMessage ? "#D30000" : "role.line"}
    borderWidth={1}
    color="pdInputDataTextColor"
    fontSize={16}
    minH="52px"
    placeholderTextColor="role.faint"
    px={3}
    value={value}
    variant="pd_request_contactDetails_input"
    {...input}
  />
);
