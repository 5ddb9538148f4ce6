import type { Surface } from "../palettes/shared/colors";
import type { ColorRole } from "./color-roles";
import type { fixedTokens, measureTokens } from "./fixed-tokens";
import { accountTokens } from "./tokens/account-tokens";
import { commonTokens } from "./tokens/common-tokens";
import { menuTokens } from "./tokens/menu-tokens";
import { orderTokens } from "./tokens/order-tokens";
import { restaurantTokens } from "./tokens/restaurant-tokens";

/** The role that every colour token plays. */
export const tokenTables = [
  commonTokens,
  restaurantTokens,
  menuTokens,
  orderTokens,
  accountTokens,
] as const;

export type ColorScaleName = "primary" | "secondary" | "light" | "info" | "background";

type KitColor = "white" | "black" | "transparent" | `red.${number}` | `gray.${number}`;

/** Every name under which a style or a widget may ask for a colour. */
export type ColorToken =
  | RoleToken
  | keyof typeof fixedTokens
  | `${ColorScaleName | "error" | "success" | "warning"}.${number}`
  | `role.${ColorRole}`
  | Surface
  | KitColor;

type KeyOfAny<Table> = Table extends unknown ? keyof Table : never;

export type RoleToken = KeyOfAny<(typeof tokenTables)[number]>;

/** Numbers that screens look up in the same place as colours. */
export type MeasureToken = keyof ReturnType<typeof measureTokens>;
