import { Text } from "vornix/ui/elements/text";

export const BannerFooter = ({ children }: { children: string }) => (
  <Text color="waitlistBannerFooterText" fontSize={13} mt={2} px={4} textAlign="center">
    {children}
  </Text>
);
