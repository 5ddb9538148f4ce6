import type { Surface } from "../palettes/shared/colors";
import type { ColorRole } from "./color-roles";
import type { fixedTokens, measureTokens } from "./fixed-tokens";
import { accountTokens } from "./tokens/account-tokens";
import { commonTokens } from "./tokens/common-tokens";
import { menuTokens } from "./tokens/menu-tokens";
import { orderTokens } from "./tokens/order-tokens";
import { restaurantTokens } from "./tokens/restaurant-tokens";

/** Each table maps colour tokens to roles. */
export const tokenTables = [
  commonTokens,
  restaurantTokens,
  menuTokens,
  orderTokens,
  accountTokens,
] as const;

export type ColorScaleName = "primary" | "secondary" | "light" | "info" | "background";

type KitColor = "white" | "black" | "transparent" | `red.${number}` | `gray.${number}`;

export type ColorToken =
  | RoleToken
  | keyof typeof fixedTokens
  | `${ColorScaleName | "error" | "success" | "warning"}.${number}`
  | `role.${ColorRole}`
  | Surface
  | KitColor;

type KeyOfAny<Table> = Table extends unknown ? keyof Table : never;

export type RoleToken = KeyOfAny<(typeof tokenTables)[number]>;

/** Numbers that are stored among the colours. */
export type MeasureToken = keyof ReturnType<typeof measureTokens>;
