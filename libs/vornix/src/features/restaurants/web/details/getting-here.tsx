import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { HtmlComp } from "vornix/widgets/media/html-comp";

/** The directions to the restaurant, as HTML. */
export const GettingHere = ({ extendedRestDesc }: { extendedRestDesc: string }) => (
  <Box id={useStore().styleCode?.toLowerCase()} px={4} py={4}>
    <HtmlComp innerHtml={extendedRestDesc} />
  </Box>
);
