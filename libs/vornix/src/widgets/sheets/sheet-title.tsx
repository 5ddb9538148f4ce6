import { Text, type TextProps } from "vornix/ui/elements/text";
import { useSheet } from "vornix/ui/overlay/actionsheet";

/** The text by which screen readers call the sheet around it. */
export const SheetTitle = (props: TextProps) => <Text nativeID={useSheet().titleId} {...props} />;
