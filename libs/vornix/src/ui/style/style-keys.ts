import { joinTables } from "vornix/foundation/join-tables";

/** The kind of a style prop's value, which decides on its scale and type. */
export type ValueKind =
  | "space"
  | "size"
  | "color"
  | "radius"
  | "points"
  | "fontSize"
  | "lineHeight"
  | "letterSpacing"
  | "fontFamily"
  | "fontWeight"
  | "shadow"
  | "keyword"
  | "css";

export interface StyleKey<Kind extends ValueKind = ValueKind> {
  kind: Kind;
  /**
   * The native style properties that it sets. If two props of a record set the same one, the prop
   * that sets fewer properties wins.
   */
  sets: readonly string[];
}

const sides = (start: string, end = "") =>
  ["Top", "Right", "Bottom", "Left"].map((side) => start + side + end);
const corners = (...names: string[]) => names.map((corner) => `border${corner}Radius`);

function keys<Kind extends ValueKind, Name extends string>(
  kind: Kind,
  names: Record<Name, readonly string[]>,
) {
  const table = {} as Record<Name, StyleKey<Kind>>;
  for (const name in names) table[name] = { kind, sets: names[name].length ? names[name] : [name] };
  return table;
}

/** Defines style props that set the property of the same name. */
function same<Kind extends ValueKind, Name extends string>(kind: Kind, ...names: Name[]) {
  const table = {} as Record<Name, StyleKey<Kind>>;
  for (const name of names) table[name] = { kind, sets: [name] };
  return table;
}

const margins = sides("margin");
const paddings = sides("padding");
const borderWidths = sides("border", "Width");
const allCorners = corners("TopLeft", "TopRight", "BottomRight", "BottomLeft");
const topCorners = corners("TopLeft", "TopRight");
const bottomCorners = corners("BottomLeft", "BottomRight");
const leftCorners = corners("TopLeft", "BottomLeft");
const rightCorners = corners("TopRight", "BottomRight");

/** All style props of the kit. Aliases set the same properties. */
const table = joinTables(
  keys("space", {
    m: margins,
    margin: margins,
    mx: ["marginLeft", "marginRight"],
    marginX: ["marginLeft", "marginRight"],
    marginHorizontal: ["marginLeft", "marginRight"],
    my: ["marginTop", "marginBottom"],
    marginY: ["marginTop", "marginBottom"],
    marginVertical: ["marginTop", "marginBottom"],
    mt: ["marginTop"],
    marginTop: [],
    mr: ["marginRight"],
    marginRight: [],
    me: ["marginRight"],
    marginEnd: ["marginRight"],
    mb: ["marginBottom"],
    marginBottom: [],
    ml: ["marginLeft"],
    marginLeft: [],
    ms: ["marginLeft"],
    marginStart: ["marginLeft"],
    p: paddings,
    padding: paddings,
    px: ["paddingLeft", "paddingRight"],
    paddingX: ["paddingLeft", "paddingRight"],
    paddingHorizontal: ["paddingLeft", "paddingRight"],
    py: ["paddingTop", "paddingBottom"],
    paddingY: ["paddingTop", "paddingBottom"],
    paddingVertical: ["paddingTop", "paddingBottom"],
    pt: ["paddingTop"],
    paddingTop: [],
    pr: ["paddingRight"],
    paddingRight: [],
    pe: ["paddingRight"],
    paddingEnd: ["paddingRight"],
    pb: ["paddingBottom"],
    paddingBottom: [],
    pl: ["paddingLeft"],
    paddingLeft: [],
    ps: ["paddingLeft"],
    paddingStart: ["paddingLeft"],
    gap: ["rowGap", "columnGap"],
    space: ["rowGap", "columnGap"],
    rowGap: [],
    columnGap: [],
    inset: ["top", "right", "bottom", "left"],
    top: [],
    right: [],
    bottom: [],
    left: [],
  }),
  keys("size", {
    boxSize: ["width", "height"],
    w: ["width"],
    width: [],
    h: ["height"],
    height: [],
    minW: ["minWidth"],
    minWidth: [],
    minH: ["minHeight"],
    minHeight: [],
    maxW: ["maxWidth"],
    maxWidth: [],
    maxH: ["maxHeight"],
    maxHeight: [],
    flexBasis: [],
  }),
  keys("color", {
    color: [],
    textColor: ["color"],
    bg: ["backgroundColor"],
    bgColor: ["backgroundColor"],
    background: ["backgroundColor"],
    backgroundColor: [],
    borderColor: sides("border", "Color"),
    borderTopColor: [],
    borderRightColor: [],
    borderBottomColor: [],
    borderLeftColor: [],
    textDecorationColor: [],
    textShadowColor: [],
    shadowColor: [],
    tintColor: [],
    // Colours that aren't native styles. Elements read them from `colors`.
    fill: [],
    stroke: [],
    startColor: [],
    endColor: [],
    thumbColor: [],
    onTrackColor: [],
    offTrackColor: [],
    placeholderTextColor: [],
  }),
  keys("radius", {
    rounded: allCorners,
    borderRadius: allCorners,
    roundedTop: topCorners,
    borderTopRadius: topCorners,
    roundedBottom: bottomCorners,
    borderBottomRadius: bottomCorners,
    roundedLeft: leftCorners,
    borderLeftRadius: leftCorners,
    roundedRight: rightCorners,
    borderRightRadius: rightCorners,
    roundedTopLeft: ["borderTopLeftRadius"],
    borderTopLeftRadius: [],
    roundedTopRight: ["borderTopRightRadius"],
    borderTopRightRadius: [],
    roundedBottomLeft: ["borderBottomLeftRadius"],
    borderBottomLeftRadius: [],
    roundedBottomRight: ["borderBottomRightRadius"],
    borderBottomRightRadius: [],
  }),
  keys("points", {
    border: borderWidths,
    borderWidth: borderWidths,
    borderTop: ["borderTopWidth"],
    borderTopWidth: [],
    borderRight: ["borderRightWidth"],
    borderRightWidth: [],
    borderBottom: ["borderBottomWidth"],
    borderBottomWidth: [],
    borderLeft: ["borderLeftWidth"],
    borderLeftWidth: [],
    textShadowRadius: [],
    shadowRadius: [],
  }),
  same("fontSize", "fontSize"),
  same("lineHeight", "lineHeight"),
  same("letterSpacing", "letterSpacing"),
  same("fontFamily", "fontFamily"),
  same("fontWeight", "fontWeight"),
  same("shadow", "shadow"),
  keys("keyword", {
    flexDir: ["flexDirection"],
    direction: ["flexDirection"],
    d: ["display"],
    textDecoration: ["textDecorationLine"],
    txtDecor: ["textDecorationLine"],
  }),
  same(
    "keyword",
    "alignContent",
    "alignItems",
    "alignSelf",
    "aspectRatio",
    "borderStyle",
    "display",
    "elevation",
    "flex",
    "flexDirection",
    "flexGrow",
    "flexShrink",
    "flexWrap",
    "fontStyle",
    "justifyContent",
    "opacity",
    "overflow",
    "position",
    "shadowOffset",
    "shadowOpacity",
    "textAlign",
    "textAlignVertical",
    "textDecorationLine",
    "textDecorationStyle",
    "textShadowOffset",
    "textTransform",
    "transform",
    "userSelect",
    "zIndex",
  ),
  // CSS properties for browsers. On phones, only `whiteSpace` and `textOverflow` have an effect.
  keys("css", {
    area: ["gridArea"],
    listStylePos: ["listStylePosition"],
    listStyleImg: ["listStyleImage"],
  }),
  same(
    "css",
    "boxShadow",
    "boxSizing",
    "cursor",
    "gridArea",
    "gridAutoColumns",
    "gridAutoFlow",
    "gridAutoRows",
    "gridColumn",
    "gridColumnGap",
    "gridColumnStart",
    "gridColumnEnd",
    "gridGap",
    "gridRow",
    "gridRowGap",
    "gridTemplateAreas",
    "gridTemplateColumns",
    "gridTemplateRows",
    "listStyleImage",
    "listStylePosition",
    "listStyleType",
    "outline",
    "outlineColor",
    "outlineOffset",
    "outlineStyle",
    "outlineWidth",
    "overflowWrap",
    "overflowX",
    "overflowY",
    "placeItems",
    "textOverflow",
    "whiteSpace",
    "wordBreak",
  ),
);

export type StyleKeyTable = typeof table;

/** Has no prototype, because callers look up arbitrary names such as "constructor". */
export const styleKeys: Readonly<Record<string, StyleKey | undefined>> = table;
