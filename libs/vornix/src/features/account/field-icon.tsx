import type { IconName } from "vornix/assets/icon-names";
import { Box } from "vornix/ui/elements/box";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** An icon at the left end of a field. */
export const FieldIcon = ({ name }: { name: IconName }) => (
  <Box pr={3}>
    <BrandIcon alt="" height={24} iconName={name} width={24} />
  </Box>
);
