/** A colour in a style: a literal, a token, or a step of a scale ("primary.100"). */
export type ColorValue = string;

/**
 * The roles of colours in the app. Each brand sets the colours of the roles. Most colour tokens
 * take their colour from a role.
 */
export type ColorRoles = {
  /** The brand's main colour, for example of selected tabs. */
  accent: ColorValue;
  /** A darker accent, for example at the end of gradients. */
  accentDark: ColorValue;
  /** Links and many buttons. */
  action: ColorValue;
  /** A second brand colour. The default is the brand's main colour. */
  highlight: ColorValue;
  /** Text and icons on accent, action and highlight. */
  onAccent: ColorValue;
  /** The background of a screen. */
  page: ColorValue;
  /** The page colour, fully transparent, for gradients that fade out. */
  pageFade: ColorValue;
  /** Cards, sheets and dialogs on the page. */
  card: ColorValue;
  /** A tinted area: section headers, notes, selected rows. */
  panel: ColorValue;
  /** A neutral grey area: fields, placeholders, gaps between sections. */
  section: ColorValue;
  /** The bar at the top of a screen. */
  header: ColorValue;
  /** Titles on the header. */
  onHeader: ColorValue;
  /** Titles in the brand's dark colour. */
  heading: ColorValue;
  /** The darkest body text. */
  text: ColorValue;
  /** Body text in a softer black. */
  body: ColorValue;
  /** Secondary text. */
  muted: ColorValue;
  /** Placeholders and disabled text. */
  faint: ColorValue;
  /** Borders and dividers. */
  line: ColorValue;
  /** Wide, pale bands between sections. */
  lineSoft: ColorValue;
  /** The fill of a disabled button. */
  disabled: ColorValue;
  error: ColorValue;
  errorFill: ColorValue;
  success: ColorValue;
  /** Dark areas: tooltips, banners, strips over pictures. */
  dark: ColorValue;
  onDark: ColorValue;
  /** The overlay behind dialogs and sheets. */
  backdrop: ColorValue;
};

export type ColorRole = keyof ColorRoles;
