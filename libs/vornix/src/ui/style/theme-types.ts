import type { Breakpoint, StyleRecord, ThemedProps, VariantProps } from "./style-types";

/** All props of an element, as a slot's function reads them; those that a screen left out are not set. */
export interface SlotProps
  extends Omit<StyleRecord, keyof ThemedProps>,
    ThemedProps,
    VariantProps {}

/** A named style: a record, a function of the element's props, or a bare value that widgets look up. */
export type Variant = StyleRecord | ((props: SlotProps) => StyleRecord) | number | string;

/** The styles of one kind of element. */
export interface ComponentTheme {
  defaultProps?: StyleRecord;
  baseStyle?: StyleRecord;
  sizes?: Readonly<Record<string, StyleRecord>>;
  variants?: Readonly<Record<string, Variant>>;
}

export type ComponentKey =
  | "Accordion"
  | "AccordionDetails"
  | "AccordionSummary"
  | "Actionsheet"
  | "ActionsheetContent"
  | "Alert"
  | "Box"
  | "Button"
  | "Center"
  | "Checkbox"
  | "Collapse"
  | "Divider"
  | "FlatList"
  | "FormControl"
  | "FormControlErrorMessage"
  | "FormControlHelperText"
  | "FormControlLabel"
  | "HStack"
  | "Icon"
  | "Image"
  | "Input"
  | "KeyboardAvoidingView"
  | "Menu"
  | "MenuItem"
  | "Modal"
  | "ModalBody"
  | "ModalCloseButton"
  | "ModalContent"
  | "ModalFooter"
  | "ModalHeader"
  | "PopoverBody"
  | "PopoverContent"
  | "Pressable"
  | "Progress"
  | "Radio"
  | "ScrollView"
  | "SectionList"
  | "Select"
  | "SelectItem"
  | "Skeleton"
  | "Slider"
  | "Spinner"
  | "Stack"
  | "Switch"
  | "Text"
  | "TextArea"
  | "Tooltip"
  | "View"
  | "VStack";

/** Every kind of element that a theme can style, by its key. */
export type ThemeComponents = { readonly [Key in ComponentKey]?: ComponentTheme };

/** The faces of a family by weight. */
export type FamilyFaces = Readonly<Record<number, { normal: string; italic?: string }>>;

type Scale = Readonly<Record<string, number | string>>;

/**
 * The look of a brand. Whatever it leaves out is taken from the kit's own theme.
 */
export interface Theme {
  /** Colour scales, flat colour tokens, and some numbers that widgets look up beside them. */
  colors: Readonly<Record<string, unknown>>;
  components?: ThemeComponents;
  /** From a role ("body") to a family or a face. */
  fonts?: Readonly<Record<string, string>>;
  fontConfig?: Readonly<Record<string, FamilyFaces>>;
  shadows?: Readonly<Record<string, object>>;
  space?: Scale;
  sizes?: Scale;
  fontSizes?: Scale;
  fontWeights?: Scale;
  letterSpacings?: Scale;
  lineHeights?: Scale;
  radii?: Scale;
  breakpoints?: Readonly<Record<Breakpoint, number>>;
  config?: { readonly initialColorMode?: string };
  /** What the brand's web pages have in place of the phones' values. */
  web?: Partial<Pick<Theme, "colors" | "fonts" | "fontConfig">>;
}
