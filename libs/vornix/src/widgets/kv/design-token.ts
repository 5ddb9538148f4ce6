const tokens = {
  color: {
    Secondary75: "secondary.75",
    DarkFill: "surface.background.DarkFill",
    LightFill: "surface.background.LightFill",
    WhiteFill: "surface.background.WhiteFill",
    Header: "surface.background.Header",
    OptionTileSelected: "surface.background.OptionTileSelected",
    DetailSection: "surface.background.DetailSection",
    sectionFill: "surface.background.sectionFill",
    sectionFillHeader: "surface.background.sectionFillHeader",
    ErrorFill: "surface.background.ErrorFill",
    lineStroke: "surface.separator.lineStroke",
    sectionSeparator: "surface.separator.sectionSeparator",
    activeLineStroke: "surface.separator.activeLineStroke",
  },
  /** Steps of the kit's space scale. */
  padding: {
    cardLarge: { base: 5, lg: 16 },
    xs: { base: 5, lg: 6 },
    sm: { base: 6, lg: 8 },
    md: { base: 8, lg: 10 },
    lg: { base: 10, lg: 16 },
  },
  /** In points. */
  space: {
    "3xs": { base: 2, lg: 6 },
    "2xs": { base: 4, lg: 8 },
    xs: { base: 8, lg: 12 },
    sm: { base: 12, lg: 16 },
    md: { base: 16, lg: 20 },
    lg: { base: 20, lg: 24 },
    xl: { base: 24, lg: 32 },
    "2xl": { base: 32, lg: 40 },
    "3xl": { base: 40, lg: 48 },
    "4xl": { base: 48, lg: 56 },
    "5xl": { base: 56, lg: 64 },
  },
  width: {
    // From `md` on, two fields must fit side by side.
    contained: { base: "min(335px, 94%)", md: 690, lg: 806 },
    cardLarge: { base: 375, lg: 640 },
    receiptContainer: { base: "90%", lg: 418 },
  },
} as const;

export type ColorTokenKeys = keyof typeof tokens.color;
export type PaddingTokenKeys = keyof typeof tokens.padding;
export type SpacingTokenKeys = keyof typeof tokens.space;
export type WidthTokenKeys = keyof typeof tokens.width;

interface TokenTypes {
  ColorTokenKeys: ColorTokenKeys;
  PaddingTokenKeys: PaddingTokenKeys;
  SpacingTokenKeys: SpacingTokenKeys;
  WidthTokenKeys: WidthTokenKeys;
}

/** The design tokens of the web pages. `types` contains only types, no values. */
export const DesignToken = { ...tokens, types: {} as TokenTypes };
