/** A colour in a style: a literal, a token, or a step of a scale ("primary.100"). */
export type ColorValue = string;

/** What colours are used for. Most colour tokens take their colour from one of these roles. */
export type ColorRoles = {
  /** The brand's main colour, "primary.100" of its scales. */
  accent: ColorValue;
  accentDark: ColorValue;
  /** Links. In every brand it is "secondary.300", which most buttons name directly. */
  action: ColorValue;
  /** A second brand colour, if the brand has one. */
  highlight: ColorValue;
  /** Texts and icons on `accent`, `action` and `highlight`. */
  onAccent: ColorValue;
  /** The background of a screen. */
  page: ColorValue;
  /** The page colour, fully transparent. */
  pageFade: ColorValue;
  /** Cards, sheets and dialogs on the page. */
  card: ColorValue;
  /** Areas that stand out, such as notes and selected rows. */
  panel: ColorValue;
  /** Pale areas, such as the background of input fields. */
  section: ColorValue;
  /** The bar at the top of a screen. */
  header: ColorValue;
  /** Texts on `header`. */
  onHeader: ColorValue;
  heading: ColorValue;
  /** The darkest body text. */
  text: ColorValue;
  /** Body text that is lighter than `text`. */
  body: ColorValue;
  /** Secondary text. */
  muted: ColorValue;
  /** Faint elements, such as placeholders. */
  faint: ColorValue;
  /** Borders and dividers. */
  line: ColorValue;
  /** Separators and skeletons. */
  lineSoft: ColorValue;
  /** The fill of a disabled button. */
  disabled: ColorValue;
  error: ColorValue;
  errorFill: ColorValue;
  success: ColorValue;
  /** Dark areas, such as tooltips and banners. */
  dark: ColorValue;
  onDark: ColorValue;
  /** The overlay behind dialogs and sheets. */
  backdrop: ColorValue;
};

export type ColorRole = keyof ColorRoles;
