import type { Breakpoint, StyleRecord, ThemedProps, VariantProps } from "./style-types";

/** The props passed to a variant's function; those that aren't set are undefined. */
export interface SlotProps
  extends Omit<StyleRecord, keyof ThemedProps>,
    ThemedProps,
    VariantProps {}

/**
 * A variant: a style record, a function of the element's props, or a plain value that widgets look
 * up.
 */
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

/** The styles of all kinds of elements, by key. */
export type ThemeComponents = { readonly [Key in ComponentKey]?: ComponentTheme };

/** A font family's faces, by weight. */
export type FamilyFaces = Readonly<Record<number, { normal: string; italic?: string }>>;

type Scale = Readonly<Record<string, number | string>>;

/** A brand's theme. The kit's default theme supplies missing values. */
export interface Theme {
  /** Colour scales, flat colour tokens, and some numbers that widgets look up beside them. */
  colors: Readonly<Record<string, unknown>>;
  components?: ThemeComponents;
  /** Font families or faces by role, such as "body". */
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
  /** Values that replace the phones' on web pages. */
  web?: Partial<Pick<Theme, "colors" | "fonts" | "fontConfig">>;
}
