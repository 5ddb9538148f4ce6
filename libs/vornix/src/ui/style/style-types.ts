import type { StyleProp, TextStyle } from "react-native";
import type { StyleKeyTable, ValueKind } from "./style-keys";
import type { ComponentKey } from "./theme-types";

/**
 * The names that themes offer. The theme folder adds its own here (`color: ColorToken`), so that
 * a misspelt token fails the type check wherever a style names one.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled where the tokens are defined
export interface ThemeTokens {}

export type LiteralColor = `#${string}` | `rgb${string}` | `hsl${string}`;

/** A colour literal, a colour token or a step of a scale ("secondary.300"). */
export type Color = ThemeTokens extends { color: infer Token } ? Token | LiteralColor : string;

/** The name of a variant that the theme has for a kind of element, by default for any kind. */
export type VariantName<Key extends ComponentKey = ComponentKey> = ThemeTokens extends {
  variants: infer Names extends Record<ComponentKey, string>;
}
  ? Names[Key]
  : string;

/**
 * Rejects the name of a variant that only other kinds of element have. A widget that passes on any
 * name isn't checked.
 */
export interface OwnVariant<Key extends ComponentKey, Name> {
  variant?: VariantName extends Name ? Name : VariantName<Key>;
}

export interface Gradient {
  linearGradient: {
    colors: readonly Color[];
    /** Points of the unit square, such as [0, 0] and [1, 0] for left to right. */
    start?: readonly number[];
    end?: readonly number[];
  };
}

export type Breakpoint = "base" | "sm" | "md" | "lg" | "xl";

/** One value for all widths, or a record or a list of values by breakpoint, narrowest first. */
export type Responsive<Value> =
  Value | { readonly [Name in Breakpoint]?: Value } | readonly (Value | undefined)[];

interface ValueByKind extends Record<ValueKind, unknown> {
  space: number | string;
  size: number | string;
  color: Color | Gradient;
  radius: number | string;
  points: number | string;
  fontSize: number | string;
  lineHeight: number | string;
  letterSpacing: number | string;
  fontFamily: string;
  fontWeight: number | string;
  shadow: number | string;
  keyword: string | number | object;
  css: string | number;
}

/** The style props that every element takes. `false` means "not set", `null` "none". */
type StyleProps = {
  [Name in keyof StyleKeyTable]?:
    | Responsive<ValueByKind[StyleKeyTable[Name]["kind"]]>
    | false
    | null;
};

export type StateName =
  "hover" | "focus" | "focusVisible" | "pressed" | "expanded" | "checked" | "invalid" | "disabled";

/** Styles for one platform, one state or the label inside. */
type StyleBlocks<Block> = {
  [Name in "ios" | "android" | "web" | "text" | StateName as `_${Name}`]?: Block;
};

/** The element's own props that a theme can set as well as the caller. */
export interface ThemedProps {
  variant?: VariantName;
  size?: Responsive<string | number>;
  disabled?: boolean;
  isDisabled?: boolean;
  accessible?: boolean;
  pointerEvents?: "auto" | "none" | "box-none" | "box-only";
  noOfLines?: number;
  underline?: boolean;
  orientation?: "horizontal" | "vertical";
  colorScheme?: string;
}

/** A style record, as in a theme's variant or an element's defaults. */
export interface StyleRecord extends StyleProps, ThemedProps, StyleBlocks<StyleRecord> {
  /** Native styles, in which numbers aren't steps of a scale. */
  style?: object;
}

/** Further props that a variant's function can read. */
export interface VariantProps {
  active?: boolean;
  isActive?: boolean;
  isCompleted?: boolean;
  isExpanded?: boolean;
  selected?: boolean;
  selectedDay?: unknown;
  isUnavailable?: boolean;
  viewCheckError?: unknown;
  errorMessage?: unknown;
  isLoggedIn?: boolean;
  isMandatory?: boolean;
  isDefaultExpanded?: boolean;
  showHeader?: boolean;
  globalBannerShown?: boolean;
  prevMonthButtonDisabled?: boolean;
  nextMonthButtonDisabled?: boolean;

  isMobile?: boolean;
  platformIsMobileApp?: boolean;
  isMacOS?: boolean;
  isLocationSearch?: boolean;
  isLocationSearchPage?: boolean;
  isFromLocationSearch?: boolean;
  isFromLocationSearchPage?: boolean;
  fromAllLocations?: boolean;
  inOrderDetails?: boolean;
  fromOrderHistory?: boolean;
  isFromConfirmation?: boolean;
  isTogo?: boolean;
  isChild?: boolean;
  isViewMenu?: boolean;
  singleActionButton?: boolean;
  isFromSmartRecsOrFrequentlyOrdered?: boolean;
  recommendedInMenuDetails?: boolean;

  radiusValue?: number | string;
  topRadiusValue?: number | string;
  bottomRadiusValue?: number | string;
  borderRadiusValue?: number | string;
  buttonBorderRadius?: number | string;
  btnPadding?: number | string;
  customMarginHorizontal?: number | string;
  styleSize?: number | string;
  addButtonText?: string;
  isLongText?: boolean;
}

/** The props that every element of the kit takes, beside those of its native element. */
export interface KitProps extends Omit<StyleRecord, "style">, VariantProps {
  style?: StyleProp<TextStyle>;
}
