import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";

/** Shown if no entry could be loaded. */
export const NoEntry = () => (
  <Center flex={1} px={6} py={10} space={6}>
    <Text fontSize="2xl" role="heading" textAlign="center" variant="title">
      You're not on a waitlist
    </Text>
    <Button {...useSiteLink("/wait-list")}>Join Waitlist</Button>
  </Center>
);
