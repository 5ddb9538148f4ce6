import { ArrowIcon } from "vornix/widgets/small/arrow-icon";

/** The arrow of a row that opens another page. */
export const RowArrow = () => (
  <ArrowIcon direction="right" height={12} stroke="primary.100" width={6} />
);
