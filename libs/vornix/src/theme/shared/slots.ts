import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";

/** The variants that there are come from these tables, so one that stands on another can't check its name. */
type Slot = Omit<StyleRecord, "variant"> & { variant?: string };

/** The named styles of one kind of element. */
export type Slots = Readonly<Record<string, Slot | ((props: SlotProps) => Slot) | number | string>>;
