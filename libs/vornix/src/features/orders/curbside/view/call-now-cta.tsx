import { Box } from "vornix/ui/elements/box";
import { useInsets } from "vornix/ui/overlay/use-insets";
import CallForHelpSection from "vornix/widgets/sheets/call-for-help-section";

export function CallNowCTA({ phoneNumber }: { phoneNumber?: string | null }) {
  const { bottom } = useInsets();
  if (!phoneNumber) return null;
  return (
    <Box bg="background.100" pb={`${bottom}px`} py={1}>
      <CallForHelpSection restaurantPhoneNumber={phoneNumber} />
    </Box>
  );
}
