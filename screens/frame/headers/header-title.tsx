import { Text, type TextProps } from "vornix/ui/elements/text";

/** The text in the middle of a header. */
export const HeaderTitle = (props: TextProps) => (
  <Text
    color="moreHeaderTitleTextColor"
    fontSize={18}
    lineHeight={6}
    noOfLines={2}
    textAlign="center"
    {...props}
  />
);
