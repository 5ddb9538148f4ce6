import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";

/**
 * `variant` is a plain string here, because the type of all variants is derived from these tables.
 */
type Slot = Omit<StyleRecord, "variant"> & { variant?: string };

/** The variants (named styles) of one kind of element. */
export type Slots = Readonly<Record<string, Slot | ((props: SlotProps) => Slot) | number | string>>;
