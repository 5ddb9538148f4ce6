import { Box } from "vornix/ui/elements/box";
import { Cover } from "../page-background";
import { EventDetailsComp } from "../request/review/event-details-comp";
import { BackToHomeButton } from "./back-to-home-button";
import { TextConfirmation } from "./text-confirmation";

export const ConfirmationMobile = () => (
  <Box bg="pdConfirmationMobileBg" flex={1}>
    <Cover />
    <Box flex={1} px={5} pb={5} pt={8} space={5}>
      <TextConfirmation />
      <EventDetailsComp fromConfirmation />
    </Box>
    <Box _web={{ position: "sticky" }} bg="pdConfirmationMobileBg" bottom={0} px={5} py={3}>
      <BackToHomeButton />
    </Box>
  </Box>
);
