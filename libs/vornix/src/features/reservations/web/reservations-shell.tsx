import { Box } from "vornix/ui/elements/box";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { ImageCarousel } from "../view/form/image-carousel";

/** The page before the stores are there: its picture. */
export const ReservationsShell = () => (
  <Box bg="reservationBg" flex={1}>
    <ImageCarousel />
    <LoadingSpinner />
  </Box>
);
