import { Text, type TextProps } from "vornix/ui/elements/text";
import { useSheet } from "vornix/ui/overlay/actionsheet";

/** The title of a sheet. Screen readers use it as the sheet's name. */
export const SheetTitle = (props: TextProps) => <Text nativeID={useSheet().titleId} {...props} />;
