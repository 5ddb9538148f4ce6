/** A colour as a style may name it: a literal, a token, or a step of a scale ("primary.100"). */
export type ColorValue = string;

/**
 * The parts that colours play in the app. A brand fills this table once; every colour token
 * that a screen names stands for one of these roles.
 */
export type ColorRoles = {
  /** The brand's own colour: main buttons, chosen tabs, prices. */
  accent: ColorValue;
  /** The accent's darker neighbour: pressed buttons, ends of gradients. */
  accentDark: ColorValue;
  /** Links and secondary buttons. */
  action: ColorValue;
  /** A second brand colour for small marks: dots, badges, the line under a chosen tab. */
  highlight: ColorValue;
  /** Text and icons on accent, action and highlight. */
  onAccent: ColorValue;
  /** The ground of a screen. */
  page: ColorValue;
  /** The page colour, fully transparent: the far end of fades. */
  pageFade: ColorValue;
  /** Cards, sheets and dialogs on the page. */
  card: ColorValue;
  /** A tinted area: section headers, notes, chosen rows. */
  panel: ColorValue;
  /** A neutral grey area: fields, placeholders, gaps between sections. */
  section: ColorValue;
  /** The bar at the top of a screen. */
  header: ColorValue;
  /** Titles on that bar. */
  onHeader: ColorValue;
  /** Titles in the brand's dark colour. */
  heading: ColorValue;
  /** The darkest running text. */
  text: ColorValue;
  /** Running text of a softer black. */
  body: ColorValue;
  /** Secondary text. */
  muted: ColorValue;
  /** Placeholders and text that is switched off. */
  faint: ColorValue;
  /** Rules, borders and dividers. */
  line: ColorValue;
  /** Wide, pale bands between sections. */
  lineSoft: ColorValue;
  /** The fill of a button that can't be used. */
  disabled: ColorValue;
  error: ColorValue;
  errorFill: ColorValue;
  success: ColorValue;
  /** Dark areas: tooltips, banners, strips over pictures. */
  dark: ColorValue;
  onDark: ColorValue;
  /** The veil behind dialogs and sheets. */
  backdrop: ColorValue;
};

export type ColorRole = keyof ColorRoles;
