import { ArrowIcon } from "vornix/widgets/small/arrow-icon";

/** Says that a row leads further. */
export const RowArrow = () => (
  <ArrowIcon direction="right" height={12} stroke="primary.100" width={6} />
);
