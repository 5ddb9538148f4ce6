import { Box } from "vornix/ui/elements/box";
import { PageBackground } from "../page-background";
import { EventDetailsComp } from "../request/review/event-details-comp";
import { BackToHomeButton } from "./back-to-home-button";
import { TextConfirmation } from "./text-confirmation";

export const ConfirmationDesktop = () => (
  <Box bg="makeRequestPageBg" flex={1}>
    <PageBackground />
    <Box
      alignSelf="center"
      maxWidth="100%"
      my={10}
      p={0}
      pb={5}
      variant="pd_reviewDetails_container"
      width="532px"
    >
      <TextConfirmation />
      <EventDetailsComp fromConfirmation />
      <Box px={4}>
        <BackToHomeButton />
      </Box>
    </Box>
  </Box>
);
