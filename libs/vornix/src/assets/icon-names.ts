import type { iconTable } from "../../../../scripts/draw-assets/icons/icon-table.mjs";

type Icons = typeof iconTable;

/** Every icon that there is to ask for. */
export type IconName = { [Role in keyof Icons]: keyof Icons[Role] }[keyof Icons];
