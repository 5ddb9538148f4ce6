import { type ComponentType, createElement, type ReactElement } from "react";
import { StyleSheet } from "react-native";
import { type ElementKind, learnUse, PropUse } from "./element-kind";
import { type ElementColors, findColors, finishStyle } from "./finish-style";
import { type Layer, layOver, readLayer } from "./layer";
import { entry } from "./scale";
import { atBreakpoint, type Setting } from "./setting";
import { findSlots, type Slots } from "./slots";
import { State, type States, touchStates } from "./states";
import type { KitProps, StyleRecord } from "./style-types";

type Values = Record<string, unknown>;

/** Draws a gradient; the app hands in the platform's own view. */
export type GradientView = ComponentType<{
  colors: readonly [string, string, ...string[]];
  start?: [number, number];
  end?: [number, number];
  style?: object;
}>;

/** Carries the styles of a label to the text that draws it: `<Text {...label}>`. */
export interface LabelProps {
  _label?: { id: number; layer: Layer };
}

/** What all style layers of an element come to. */
interface Look {
  style: object;
  props: Values;
  native: Values;
  label: LabelProps | undefined;
  inline: LabelProps | undefined;
  colors: ElementColors;
  fill: ReactElement | null;
  reacts: States;
  isReady: boolean;
}

/** An element, ready to be drawn. */
export interface KitElement<Props> {
  /** The style for the native element, the caller's own `style` included. */
  style: object;
  /** The props for the native element: children, handlers, accessibility. No others pass. */
  native: Values;
  /** What the element reads itself: the props that the theme sets, and over them the caller's. */
  props: Props;
  /** For the text inside, where the element has a label of its own. */
  label: LabelProps | undefined;
  /** For texts inside this text, which go on in its font. */
  inline: LabelProps | undefined;
  /** Literal colours for native props: `color`, `fill`, `stroke`, `thumbColor` and the like. */
  colors: ElementColors;
  /** A gradient, to be drawn as the first child. */
  fill: ReactElement | null;
  /** The states in which it looks different: the others need not be followed. */
  reacts: States;
  isDisabled: boolean;
}

/** Screens repeat their looks; only measured sizes and the like could pile up. */
const MOST_LOOKS = 4000;

let lastLabel = 0;

const carry = (layer: Layer): LabelProps => ({ _label: { id: ++lastLabel, layer } });

function fontOf({ style: { fontFamily, fontWeight, fontStyle } }: Layer): Layer {
  return { style: { fontFamily, fontWeight, fontStyle }, props: {}, reacts: 0 };
}

const textOf = (value: unknown) =>
  typeof value === "object" ? JSON.stringify(value) : (value as string);

const isEmpty = (values: Values) => {
  for (const _ in values) return false;
  return true;
};

/** Lays the caller's props over those of the theme; what is not set covers nothing. */
function mergeProps<Props extends object>(themed: Values, own: Props): Props {
  if (isEmpty(themed)) return own;
  const merged: Values = { ...themed };
  for (const name in own) if (own[name] !== undefined) merged[name] = own[name];
  return merged as Props;
}

/**
 * Resolves the styles of elements for one theme, platform and breakpoint. How an element looks
 * follows from a few short values, so each look is worked out once and then only found again.
 */
export class Kit {
  private readonly looks = new Map<string, Look>();
  private readonly defaultVariants = new Map<ElementKind, string | undefined>();

  constructor(
    readonly setting: Setting,
    private readonly gradientView?: GradientView,
  ) {}

  element<Props extends KitProps>(
    kind: ElementKind,
    props: Props & LabelProps,
    states: States,
  ): KitElement<Props> {
    const native: Values = {};
    let key: string = kind.key;
    for (const name in props) {
      const use = kind.uses[name] ?? learnUse(kind, name);
      if (use === PropUse.drop) continue;
      const value = (props as Values)[name];
      if (value === undefined) continue;
      if (use === PropUse.native) native[name] = value;
      else key += `\n${name}:${textOf(value)}`;
    }
    const slots = this.slots(kind, props);
    key += slots.key;
    if (props.size !== undefined) key += `\nsize:${textOf(props.size)}`;
    if (props._label) key += `\n#${props._label.id}`;

    const ownDisabled = props.isDisabled ?? props.disabled;
    const disabledStates = (states & ~touchStates) | State.disabled;
    let look = this.look(key, kind, props, slots, ownDisabled ? disabledStates : states);
    const isDisabled = Boolean(ownDisabled ?? look.props.isDisabled ?? look.props.disabled);
    if (isDisabled && !ownDisabled) look = this.look(key, kind, props, slots, disabledStates);
    return {
      style: props.style ? [look.style, props.style] : look.style,
      native: isEmpty(look.native) ? native : { ...look.native, ...native },
      props: mergeProps(look.props, props),
      label: look.label,
      inline: look.inline,
      colors: look.colors,
      fill: look.fill,
      reacts: look.reacts,
      isDisabled,
    };
  }

  private slots(kind: ElementKind, props: KitProps & LabelProps): Slots {
    const ofLabel = props._label?.layer.props.variant as string | undefined;
    const variant = props.variant ?? ofLabel ?? this.defaultVariant(kind);
    return findSlots(kind, this.setting.theme.components[kind.key], variant, props);
  }

  private defaultVariant(kind: ElementKind) {
    if (!this.defaultVariants.has(kind))
      this.defaultVariants.set(kind, this.base(kind, 0).props.variant as string | undefined);
    return this.defaultVariants.get(kind);
  }

  private look(
    key: string,
    kind: ElementKind,
    props: KitProps & LabelProps,
    slots: Slots,
    states: States,
  ): Look {
    const name = states ? `${key}\n${states}` : key;
    const known = this.looks.get(name);
    if (!known) {
      if (this.looks.size >= MOST_LOOKS) this.looks.clear();
      const look = this.compose(kind, props, slots, states);
      this.looks.set(name, look);
      return look;
    }
    if (!known.isReady) {
      // A style sheet is quicker to draw, but never given back: only what comes twice is worth one.
      known.style = StyleSheet.create({ known: known.style }).known;
      known.isReady = true;
    }
    return known;
  }

  /** The kit's default look of an element, and over it what the theme says of all its kind. */
  private base(kind: ElementKind, states: States): Layer {
    if (kind.isInline) return this.sum([], states);
    const theme = this.setting.theme.components[kind.key];
    const { defaultProps, baseStyle } = kind.look;
    return this.sum([defaultProps, baseStyle, theme?.defaultProps, theme?.baseStyle], states);
  }

  private sum(records: readonly (StyleRecord | undefined)[], states: States): Layer {
    let sum: Layer = { style: {}, props: {}, reacts: 0 };
    for (const record of records)
      if (record) sum = layOver(sum, readLayer(record, this.setting, states));
    return sum;
  }

  private compose(
    kind: ElementKind,
    props: KitProps & LabelProps,
    slots: Slots,
    states: States,
  ): Look {
    const { theme, breakpoint } = this.setting;
    const base = this.base(kind, states);
    const variant = this.sum(slots.records, states);
    const size = String(
      atBreakpoint(props.size, breakpoint) ?? variant.props.size ?? base.props.size,
    );
    const sizes = [kind.look.sizes, theme.components[kind.key]?.sizes].map(
      (table) => entry(table, size) as StyleRecord | undefined,
    );
    let themed = layOver(layOver(base, this.sum(sizes, states)), variant);
    if (props._label) themed = layOver(themed, props._label.layer);
    const all = layOver(themed, readLayer({ ...props, style: undefined }, this.setting, states));

    const look: Look = {
      style: {},
      props: {},
      native: {},
      label: all.label && carry(all.label),
      inline: kind.surface === "text" ? carry(fontOf(all)) : undefined,
      colors: findColors(all.style),
      fill: this.fill(all.style),
      reacts: all.reacts,
      isReady: false,
    };
    look.style = finishStyle(all.style, kind.surface, this.setting);
    for (const [name, value] of Object.entries(themed.props)) {
      const use = kind.uses[name] ?? learnUse(kind, name);
      (use === PropUse.native ? look.native : look.props)[name] = value;
    }
    if (all.style.whiteSpace === "nowrap" && all.style.textOverflow === "ellipsis")
      look.props.noOfLines ??= 1;
    return look;
  }

  /** Takes a gradient out of a style: it is a view of its own. */
  private fill(style: Values): ReactElement | null {
    const gradient = style.backgroundColor as GradientFill | string | null | undefined;
    if (typeof gradient !== "object" || !gradient) return null;
    if (!this.gradientView) {
      style.backgroundColor = gradient.colors[0];
      return null;
    }
    style.backgroundColor = null;
    const corners = Object.entries(style).filter(([name]) => name.endsWith("Radius"));
    return createElement(this.gradientView, {
      ...gradient,
      key: "fill",
      style: [StyleSheet.absoluteFill, Object.fromEntries(corners)],
    });
  }
}

interface GradientFill {
  colors: [string, string, ...string[]];
  start?: [number, number];
  end?: [number, number];
}
