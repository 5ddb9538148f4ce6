import { Text, type TextProps } from "vornix/ui/elements/text";

/** The text in the middle of a header. */
export const HeaderTitle = (props: TextProps) => (
  <Text color="moreHeaderTitleTextColor" noOfLines={2} variant="headerTitle" {...props} />
);
