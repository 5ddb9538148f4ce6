import { Box } from "vornix/ui/elements/box";
import { TitleOnStroke } from "./title-on-stroke";

/** A title without products. */
export const VirtualCategory = ({ displayName }: { displayName?: string }) => (
  <Box alignItems="center" px={4} py={6}>
    <TitleOnStroke
      strokeHeight={{ base: "32px", lg: "80px" }}
      title={displayName}
      variant="hh_virtualCategoryTitle"
    />
  </Box>
);
