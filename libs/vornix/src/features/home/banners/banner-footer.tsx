import { Text } from "vornix/ui/elements/text";

/** The text below a banner. */
export const BannerFooter = ({ children }: { children: string }) => (
  <Text color="waitlistBannerFooterText" fontSize={13} mt={2} px={4} textAlign="center">
    {children}
  </Text>
);
