/** The default colours of surfaces. */
export const surfaces = {
  background: {
    DarkFill: "secondary.75",
    LightFill: "light.200",
    WhiteFill: "light.200",
    GreyFill: "light.225",
    Header: "light.200",
    info: "info.50",
    PopUpHeader: "secondary.150",
    OptionTileSelected: "primary.100",
    DetailSection: "info.50",
    ErrorFill: "error.100",
    primaryPageFill: "secondary.75",
    secondaryPageFill: "light.200",
    faqsPageFill: "light.200",
    header: "light.200",
    sectionFill: "secondary.75",
    sectionFillHeader: "secondary.75",
    Overlay: "light.25",
  },
  separator: {
    lineStroke: "light.175",
    sectionSeparator: "secondary.100",
    activeLineStroke: "primary.100",
  },
} as const;

/**
 * The names under which styles can refer to a surface, such as `surface.background.DarkFill` or
 * `surface.separator.lineStroke`. They are derived from the defaults above, so a key added there
 * becomes a valid name at once, and a renamed key turns its old uses into type errors. Case
 * matters: `Header` and `header` are two separate surfaces.
 */
export type Surface = {
  /**
   * Maps each group to the union of its names, and the index at the end joins the groups' unions
   * into one: 17 backgrounds and 3 separators give 20 names. The group must be fixed before its
   * keys are read, or names that mix a group with another's key would be allowed. `& string` is
   * needed because a template literal type doesn't accept symbols, which `keyof` may include.
   */
  [Group in keyof typeof surfaces]: `surface.${Group}.${keyof (typeof surfaces)[Group] & string}`;
}[keyof typeof surfaces];

/** For brands whose pages have the colour `secondary.100`. */
export const tintedPages = {
  background: {
    LightFill: "secondary.100",
    secondaryPageFill: "secondary.100",
    faqsPageFill: "secondary.100",
  },
  separator: { sectionSeparator: "secondary.75" },
} as const;

/** The default colours of single widgets. */
export const widgetColors = {
  globalMessageBannerPadding: 1,
  headerBackground: "white",
  headerBackgroundTop: "headerBackground",
  pageHeaderText: "light.50",
  themeSectionSeparator: "#D6D6D6",
  themeTextColor: "#020001",
  themeGrey: "#606060",
  themeDisableButton: "#E5E5E5",
  modalLightBg: "#FFFFFF",
  modalTextColor: "#020001",
  emptyCartHeaderBgColor: "background.100",
  errorModalHeaderBg: "background.100",
  errorModalBackgroundColor: "rgba(29, 26, 26, 0.88)",
  outletLocationItemButtonText: "#FFFFFF",
  locationDropdownBg: "#FFFFFF",
  selectedStateColor: "#000000",

  itemIsFor: "#606060",
  itemIsForName: "#2A2C25",
  specialInstructions: "itemIsForName",
  cartItemTitle: "itemIsForName",
  cartItemOption: "cartItemTitle",
  orderDetailsCartItemPrice: "#000000",
  cartNumberText: "#FFFFFF",
  checkoutBorderColor: "transparent",
  cartCheckoutButtonLinearGradientStart: "rgba(255, 255, 255, 0.6)",
  cartCheckoutButtonLinearGradientEnd: "#FFFFFF",

  cartItemActionBtn: "primary.100",
  cartItemPrice: "cartItemActionBtn",
  cartNoOfItemsText: "cartItemActionBtn",
  cartPhoneNumber: "cartItemActionBtn",
  checkoutButtonBackgroundColor: "cartItemActionBtn",
  itemAddToCartPopupBackground: "cartItemActionBtn",
  outletLocationRestText: "cartItemActionBtn",
  selectedOrderTypeBorderColor: "cartItemActionBtn",
  selectedOrderTypeTextColor: "selectedOrderTypeBorderColor",
} as const;

/** For brands with a dark page header. */
export const onDarkHeader = {
  minimalHeaderSignInBtn: "#FFFFFF",
  pageHeaderText: "#FFFFFF",
  pageHeaderLogo: "#FFFFFF",
} as const;
