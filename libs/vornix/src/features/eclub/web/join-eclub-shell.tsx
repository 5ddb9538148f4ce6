import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { Headings, JoinEclubBackground } from "./form/join-eclub-head";

/** The page before the stores have loaded. */
export const JoinEclubShell = () => (
  <Box flex={1}>
    <JoinEclubBackground />
    <Headings />
    <VStack flex={1} variant="eClubSignUpBox">
      <LoadingSpinner />
    </VStack>
  </Box>
);
