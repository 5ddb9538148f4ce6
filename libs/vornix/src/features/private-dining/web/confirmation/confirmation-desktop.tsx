import { Box } from "vornix/ui/elements/box";
import { PageBackground } from "../page-background";
import { EventDetailsComp } from "../request/review/event-details-comp";
import { BackToHomeButton } from "./back-to-home-button";
import { TextConfirmation } from "./text-confirmation";

export const ConfirmationDesktop = () => (
  <Box bg="makeRequestPageBg" flex={1}>
    <PageBackground />
    <Box alignSelf="center" minWidth={{ md: "492px" }} px={5} py={10} space={5}>
      <TextConfirmation />
      <EventDetailsComp fromConfirmation />
      <BackToHomeButton />
    </Box>
  </Box>
);
