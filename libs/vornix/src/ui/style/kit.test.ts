/*
 * Checks how a kit turns props, theme layers, states and the platform into an element's style,
 * label and native props. `kitOf` completes a small theme and builds a new kit for it; `styleOf`
 * resolves one element with such a kit and flattens its style for comparison with a plain object.
 * The element kinds are defined once and shared by the tests, so cases differ only in the options,
 * props and states that they pass.
 */
import { StyleSheet } from "react-native";
import { expect, test } from "vitest";
import { base } from "vornix/theme/base";
import { completeTheme } from "./complete-theme";
import { defineElement } from "./element-kind";
import { Kit } from "./kit";
import type { Platform } from "./setting";
import { State } from "./states";
import type { Breakpoint, KitProps, StyleRecord, VariantName } from "./style-types";
import type { ComponentTheme, Theme } from "./theme-types";

/**
 * Has no default styles, so a resulting style contains only what a test sets.
 */
const view = defineElement("Box", "view");
/**
 * These defaults show up in each text's style: `gray.900` as "#18181B" and `sm` as 14.
 */
const text = defineElement("Text", "text", { baseStyle: { color: "gray.900", fontSize: "sm" } });
const button = defineElement("Button", "view", {
  defaultProps: { variant: "solid" },
  variants: { solid: { bg: "gray.500" }, outline: { borderWidth: 1 } },
});

/**
 * Replaces the colours of `base`, but `completeTheme` still puts the kit's beneath them, so
 * `white` and `gray.900` resolve too. `alias` takes three lookups to reach its literal: `second`,
 * `primary.100`, "#A2402A". `loop` and `otherLoop` point at each other and never reach one.
 */
const colors = {
  primary: { 100: "#A2402A" },
  alias: "second",
  second: "primary.100",
  loop: "otherLoop",
  otherLoop: "loop",
  radius: 8,
};

interface KitOptions {
  box?: ComponentTheme;
  text?: ComponentTheme;
  button?: ComponentTheme;
  platform?: Platform;
  breakpoint?: Breakpoint;
  /**
   * The font faces that count as loaded. Without a list all of them do; with an empty list, none.
   */
  fontFaces?: string[];
  /**
   * Replaces whole sections of the test's theme, because it is spread last.
   */
  theme?: Partial<Theme>;
}

function kitOf({ platform = "ios", breakpoint = "base", fontFaces, ...options }: KitOptions = {}) {
  const components = { Box: options.box, Text: options.text, Button: options.button };
  const theme = completeTheme({ ...base, colors, components, ...options.theme }, platform);
  // Only a missing list falls back to true; a face that isn't in a given list stays false.
  const hasFontFace = (face: string) => fontFaces?.includes(face) ?? true;
  return new Kit({ theme, platform, breakpoint, hasFontFace });
}

const flat = (style: object) => StyleSheet.flatten(style) as Record<string, unknown>;

/** Returns an element's style. Takes any props, because some tests pass names that don't exist. */
const styleOf = (props: object, options?: KitOptions, kind = view, states = 0) =>
  flat(kitOf(options).element(kind, props as KitProps, states).style);

// Numbers that are steps of the scale are multiplied by 4, and others stay points: a margin of -2
// becomes -8, and 11 remains 11. Values inside `style` aren't looked up, so its padding of 3 stays
// 3. The name "constructor" checks that properties inherited from `Object.prototype` don't count
// as tokens.
test.each<[props: object, style: object]>([
  // Steps, points, and numerals in quotes.
  [
    { mt: -2, mb: "2", pt: 0.5 },
    { marginTop: -8, marginBottom: 8, paddingTop: 2 },
  ],
  [
    { ml: 11, w: 24, h: "24px", maxW: "350" },
    { marginLeft: 11, width: 96, height: 24, maxWidth: 350 },
  ],
  [
    { w: "full", h: "70%", m: "auto" },
    { width: "100%", height: "70%", margin: "auto" },
  ],
  [
    { rounded: "md", borderBottomWidth: 1 },
    { borderRadius: 8, borderBottomWidth: 1 },
  ],
  // A side overrides an axis, and an axis all sides, in any order.
  [
    { pl: 1, px: 2, p: 3 },
    { paddingLeft: 4, paddingRight: 8, paddingTop: 12, paddingBottom: 12 },
  ],
  [
    { w: 5, boxSize: 6 },
    { width: 20, height: 24 },
  ],
  // Colours by alias; unknown names and circular aliases set nothing.
  [
    { bg: "alias", borderColor: "white" },
    { backgroundColor: "#A2402A", borderColor: "#FFFFFF" },
  ],
  [{ bg: "noSuchToken" }, {}],
  [{ bg: "loop" }, {}],
  [{ bg: "constructor" }, {}],
  [{ bg: "red" }, { backgroundColor: "red" }],
  // CSS for browsers only.
  [{ height: "max-content", maxWidth: "none", display: "block" }, { display: "flex" }],
  [{ overflowY: "auto", overflow: "auto", position: "fixed", display: "grid", flex: "1 1 0" }, {}],
  [
    { style: { background: "linear-gradient(red, blue)", opacity: 0.5, padding: 3 } },
    { opacity: 0.5, padding: 3 },
  ],
  // Values that set nothing.
  [{ w: false, ml: undefined, mt: Number.NaN, shadow: "none" }, {}],
])("the style props %j become %j", (props, style) => {
  // Each row runs as a variant of the theme and, unless it contains `style`, a second time as the
  // element's own props. Both ways must give the same result.
  expect(
    styleOf({ variant: "slot" }, { box: { variants: { slot: props as StyleRecord } } }),
  ).toEqual(style);
  if (!("style" in props)) expect(styleOf(props)).toEqual(style);
});

// `gridColumn` is a plain number, so its 2 must not become 8 as the 2 of `gridGap` does.
test("in browsers, outlines accept colour tokens, and grid gaps accept steps", () => {
  const props = { outlineColor: "alias", gridGap: 2, gridRowGap: "7px", gridColumn: 2 };
  expect(styleOf(props, { platform: "web" })).toEqual({
    outlineColor: "#A2402A",
    gridGap: 8,
    gridRowGap: 7,
    gridColumn: 2,
  });
  // The same props set nothing with the default platform, iOS.
  expect(styleOf(props)).toEqual({});
});

// The left padding is 4 from the base style, then 12 from the element's own `pl`. The variant
// picks the size `sm`, whose margin of 8 it overrides with 16 on the left, and its `height: null`
// removes the size's height. An undefined `bg` leaves the default white in place.
test("later layers override single sides, whichever alias they use", () => {
  const box: ComponentTheme = {
    defaultProps: { bg: "white", paddingTop: 2 },
    baseStyle: { px: 1, borderRadius: 4 },
    sizes: { sm: { m: 2, h: 5 } },
    variants: { slot: { ml: 4, size: "sm", roundedTop: 8, height: null } },
  };
  // The sides stay separate because `joinSides` merges them only if all four are equal.
  expect(styleOf({ variant: "slot", pl: 3, bg: undefined }, { box })).toEqual({
    backgroundColor: "#FFFFFF",
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    marginBottom: 8,
    marginLeft: 16,
    marginRight: 8,
    marginTop: 8,
    paddingLeft: 12,
    paddingRight: 4,
    paddingTop: 8,
  });
});

test("platform blocks override plain values, state blocks override both, and the next layer all", () => {
  const slot: StyleRecord = {
    ml: 1,
    bg: "white",
    _pressed: { bg: "black", opacity: 0.5 },
    _ios: { mx: 2, _pressed: { opacity: 0.8 } },
    _android: { mx: 3 },
    _web: { mx: 4 },
  };
  const box = { variants: { slot } };
  const props = { variant: "slot" };
  expect(styleOf(props, { box })).toMatchObject({ marginLeft: 8, backgroundColor: "#FFFFFF" });
  expect(styleOf(props, { box, platform: "android" })).toMatchObject({ marginLeft: 12 });
  expect(styleOf(props, { box, platform: "web" })).toMatchObject({ marginLeft: 16 });
  expect(styleOf(props, { box }, view, State.pressed)).toMatchObject({
    backgroundColor: "#000000",
    opacity: 0.8,
  });
  // The element's own background is in a higher layer, so it beats even the variant's `_pressed`
  // block.
  const own = { variant: "slot", bg: "red.500" };
  expect(styleOf(own, { box }, view, State.pressed).backgroundColor).toBe("#EF4444");
});

// An array lists sizes from `base` upwards, and its last entry also holds for larger breakpoints,
// such as `xl` here. In an object, the nearest smaller breakpoint counts: `md` takes `xs`, which
// is 12, from `base`. If there is none, the text's default of 14 remains.
test.each<[breakpoint: Breakpoint, fontSize: unknown, sizes: object]>([
  ["base", 15, [15, 15, 14, 14]],
  ["md", 14, [15, 15, 14, 14]],
  ["xl", 14, [15, 15, 14, 14]],
  ["md", 12, { base: "xs", lg: 20 }],
  ["base", 14, { lg: 20 }],
])("at the breakpoint %s, the font size is %i if it is set to %j", (breakpoint, size, fontSize) => {
  expect(styleOf({ fontSize }, { breakpoint }, text).fontSize).toBe(size);
});

test("variant functions get all props and can set the element's own, which the caller overrides", () => {
  const box: ComponentTheme = {
    variants: {
      // The default applies only if the caller leaves `disabled` out. The function then returns
      // true, which disables the element and brings its own `_disabled` block into effect.
      ghost: ({ isActive, disabled = true }) => ({
        bg: isActive ? "white" : "black",
        disabled,
        noOfLines: 2,
        _disabled: { opacity: 0.5 },
      }),
    },
  };
  const kit = kitOf({ box });
  const passive = kit.element(view, { variant: "ghost" }, State.pressed);
  expect(passive).toMatchObject({ isDisabled: true, props: { noOfLines: 2 }, native: {} });
  expect(flat(passive.style)).toEqual({ backgroundColor: "#000000", opacity: 0.5 });
  // The caller's false reaches the function and also decides the result, so the opacity of 0.5 is
  // gone.
  const active = kit.element(view, { variant: "ghost", isActive: true, disabled: false }, 0);
  expect(active.isDisabled).toBe(false);
  expect(flat(active.style)).toEqual({ backgroundColor: "#FFFFFF" });
});

// `ghost` takes the white border colour from the theme's `outline` and the border width of 1 from
// the kit's `outline`, so both definitions of a variant apply.
test("a variant can extend another one, and an unknown one keeps the base style", () => {
  const theme: ComponentTheme = {
    baseStyle: { p: 1 },
    variants: { outline: { borderColor: "white" }, ghost: { variant: "outline", bg: "white" } },
  };
  const style = (variant?: VariantName) => styleOf({ variant }, { button: theme }, button);
  expect(style("ghost")).toEqual({
    backgroundColor: "#FFFFFF",
    borderColor: "#FFFFFF",
    borderWidth: 1,
    padding: 4,
  });
  // An unknown name doesn't fall back to the default variant `solid`; only a missing one does, as
  // the next line shows.
  expect(style("noSuchSlot" as never)).toEqual({ padding: 4 });
  expect(style()).toEqual({ backgroundColor: "#71717A", padding: 4 });
});

// The button's `_text` blocks end up as props for a text. Their black beats the `red.500` of the
// text's variant `title`, while that variant's top padding of 4 remains, because no block sets
// one.
test("label styles merge across layers and states, and the text's own props override them", () => {
  const theme: ComponentTheme = {
    baseStyle: { _text: { color: "black", fontSize: 12, _ios: { fontSize: 18 } } },
    variants: { ghost: { _text: { variant: "title" }, _hover: { _text: { color: "white" } } } },
  };
  const kit = kitOf({ button: theme, text: { variants: { title: { pt: 1, color: "red.500" } } } });
  const labelOf = (states: number) => kit.element(button, { variant: "ghost" }, states).label;
  // Spreads the label before the text's own props, as a component does in JSX. The state goes to
  // the button only; the text gets 0.
  const label = (states: number, own?: KitProps) =>
    flat(kit.element(text, { ...labelOf(states), ...own }, 0).style);
  expect(label(0)).toMatchObject({ color: "#000000", fontSize: 18, paddingTop: 4 });
  expect(label(State.hover)).toMatchObject({ color: "#FFFFFF", fontSize: 18 });
  expect(label(0, { fontSize: 10 })).toMatchObject({ fontSize: 10 });
});

// A line height below the font size is raised to it, so 12 becomes 20 beside a font size of 20.
// "normal" sets no line height at all.
test.each<[props: object, style: object]>([
  [{ lineHeight: 5 }, { lineHeight: 20 }],
  [
    { lineHeight: 12, fontSize: 20 },
    { lineHeight: 20, fontSize: 20 },
  ],
  [{ lineHeight: "normal", textAlign: "start" }, { textAlign: "left" }],
  [
    { shadow: 16 },
    {
      textShadowColor: "#863724",
      textShadowOffset: { width: 0, height: 0 },
      textShadowRadius: 20,
    },
  ],
  [
    { letterSpacing: "xs", textDecoration: "underline" },
    { letterSpacing: -0.1, textDecorationLine: "underline" },
  ],
])("a text with the style props %j has the style %j", (props, style) => {
  // `chooseFont` never offers "body" itself as a face, so without a font for that role the text
  // has no family. It gets the default weight of 400 instead, as a string.
  const plain = { color: "#18181B", fontSize: 14, fontWeight: "400" };
  expect(styleOf(props, {}, text)).toEqual({ ...plain, ...style });
});

// `finishStyle` keeps these two properties for the web only, so phones depend on the limit.
test("CSS for a single line becomes a line limit on phones", () => {
  const props: KitProps = { whiteSpace: "nowrap", textOverflow: "ellipsis" };
  expect(kitOf().element(text, props, 0).props.noOfLines).toBe(1);
});

// The margin goes from 4 to 3 and the padding from 8 to 9, which leaves their sum at 12.
// `finishStyle` checks `Platform.OS` here, not the kit's platform, which is iOS in this test, so
// the test needs a `react-native` that reports "web".
test("a text with a line limit has room for letters such as g, without changing the layout", () => {
  const tails = { marginBottom: 3, paddingBottom: 9 };
  expect(styleOf({ mb: "4px", noOfLines: 2, pb: "8px" }, {}, text)).toMatchObject(tails);
  expect(styleOf({ noOfLines: 2 }, {}, view)).toEqual({});
});

/**
 * `ribbon` names a single face instead of a family, and the weight 700 has no italic; the cases
 * below rely on both.
 */
const fontTheme: Partial<Theme> = {
  fonts: { body: "Now", heading: "Grit", ribbon: "Now-Bold" },
  fontConfig: {
    Now: { 400: { normal: "Now-Regular", italic: "Now-Italic" }, 700: { normal: "Now-Bold" } },
    Grit: { 400: { normal: "Grit-Regular" } },
  },
};

// The nearest weight wins: 600 is 100 away from 700 but 200 from 400, so `semibold` gets the bold
// face. A face chosen by name, as through `ribbon`, comes first whatever the weight is.
test.each<[props: object, font: object, fontFaces?: string[]]>([
  [{}, { fontFamily: "Now-Regular" }],
  [{ fontWeight: "semibold" }, { fontFamily: "Now-Bold" }],
  [{ fontWeight: "300", fontStyle: "italic" }, { fontFamily: "Now-Italic" }],
  [{ fontWeight: 700, fontStyle: "italic" }, { fontFamily: "Now-Bold" }],
  [{ fontFamily: "heading", fontWeight: 900 }, { fontFamily: "Grit-Regular" }],
  [{ fontFamily: "ribbon", fontWeight: 400 }, { fontFamily: "Now-Bold" }],
  [{ fontFamily: "system-ui", fontWeight: 700 }, { fontWeight: "700" }],
  // If a face isn't loaded: the family's next face, then the body's, then the system's font.
  [{ fontFamily: "Now-Bold" }, { fontFamily: "Now-Regular" }, ["Now-Regular"]],
  [{ fontFamily: "heading" }, { fontFamily: "Now-Regular" }, ["Now-Regular"]],
  [{ fontWeight: 700, fontStyle: "italic" }, { fontWeight: "700", fontStyle: "italic" }, []],
])("a text with the props %j has the font %j", (props, font, fontFaces) => {
  const { fontFamily, fontWeight, fontStyle } = styleOf(
    props,
    { theme: fontTheme, fontFaces },
    text,
  );
  const found = { fontFamily, fontWeight, fontStyle };
  expect(found).toEqual({
    fontFamily: undefined,
    fontWeight: undefined,
    fontStyle: undefined,
    ...font,
  });
});

// `testID` is a listed view prop, while `accessible` and `onPress` match the pattern for native
// names. The value false must survive, since it differs from leaving the prop out.
test("only known props reach the native view", () => {
  const onPress = () => {};
  const props = {
    onPress,
    testID: "id",
    accessible: false,
    isActive: true,
    radiusValue: 3,
    foo: 1,
  };
  expect(kitOf().element(view, props as KitProps, 0).native).toEqual({
    accessible: false,
    onPress,
    testID: "id",
  });
});

// `kitOf` passes no gradient view. The first colour is an alias here, so it must be resolved as
// well.
test("without a gradient view, an element gets the gradient's first colour", () => {
  const linearGradient = { colors: ["alias", "white"], start: [0, 0], end: [1, 0] };
  expect(styleOf({ bg: { linearGradient } })).toEqual({ backgroundColor: "#A2402A" });
});
