import type { ColorRole } from "./color-roles";
import type { fixedTokens, measureTokens } from "./fixed-tokens";
import { accountTokens } from "./tokens/account-tokens";
import { commonTokens } from "./tokens/common-tokens";
import { menuTokens } from "./tokens/menu-tokens";
import { orderTokens } from "./tokens/order-tokens";
import { restaurantTokens } from "./tokens/restaurant-tokens";

/** The one map from every colour token to the role it plays. */
export const roleOfToken = {
  ...commonTokens,
  ...restaurantTokens,
  ...menuTokens,
  ...orderTokens,
  ...accountTokens,
} as const satisfies Record<string, ColorRole>;

export type ColorScaleName = "primary" | "secondary" | "light" | "info" | "background";

type KitColor = "white" | "black" | "transparent" | `red.${number}` | `gray.${number}`;

/** Every name under which a style or a widget may ask for a colour. */
export type ColorToken =
  | keyof typeof roleOfToken
  | keyof typeof fixedTokens
  | `${ColorScaleName | "error" | "success" | "warning"}.${number}`
  | `role.${ColorRole}`
  | KitColor;

export type RoleToken = keyof typeof roleOfToken;

/** Numbers that screens look up in the same place as colours. */
export type MeasureToken = keyof ReturnType<typeof measureTokens>;
