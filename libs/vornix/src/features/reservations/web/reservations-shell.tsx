import { Box } from "vornix/ui/elements/box";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { ImageCarousel } from "../view/form/image-carousel";

/** Shown until the stores have loaded. */
export const ReservationsShell = () => (
  <Box bg="reservationBg" flex={1}>
    <ImageCarousel />
    <LoadingSpinner />
  </Box>
);
