import type { Variant } from "vornix/ui/style/theme-types";

/** The named styles of one kind of element. */
export type Slots = Readonly<Record<string, Variant>>;
