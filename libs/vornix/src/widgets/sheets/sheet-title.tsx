import { Text, type TextProps } from "vornix/ui/elements/text";
import { useSheet } from "vornix/ui/overlay/actionsheet";

/** Screen readers use this title as the sheet's name. */
export const SheetTitle = (props: TextProps) => <Text nativeID={useSheet().titleId} {...props} />;
