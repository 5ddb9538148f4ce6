import type { ReactElement } from "react";
import { type ElementKind, learnUse, PropUse } from "./element-kind";
import { type ElementColors, findColors, finishStyle } from "./finish-style";
import { type GradientView, takeGradient } from "./gradient-fill";
import { type Layer, layOver, readLayer } from "./layer";
import type { RecordReader } from "./record-reader";
import { entry } from "./scale";
import { atBreakpoint } from "./setting";
import type { States } from "./states";
import type { KitProps, StyleRecord } from "./style-types";

type Values = Record<string, unknown>;

/** Carries the styles of a label to the text that draws it: `<Text {...label}>`. */
export interface LabelProps {
  _label?: { id: number; layer: Layer };
}

/** What all style layers of an element come to. */
export interface Look {
  style: object;
  /** Props that the theme sets: for the element itself, and for its native element. */
  props: Values;
  native: Values;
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
}

let lastLabel = 0;

const carry = (layer: Layer): LabelProps => ({ _label: { id: ++lastLabel, layer } });

function fontOf({ style: { fontFamily, fontWeight, fontStyle } }: Layer): Layer {
  return { style: { fontFamily, fontWeight, fontStyle }, props: {}, reacts: 0 };
}

/** What the kit and the theme say of an element: the base, its size, its variant, its label. */
function readThemed(
  reader: RecordReader,
  kind: ElementKind,
  props: KitProps & LabelProps,
  slots: readonly StyleRecord[],
  states: States,
): Layer {
  const { theme, breakpoint } = reader.setting;
  const base = reader.base(kind, states);
  const variant = reader.sum(slots, states);
  const ownSize = atBreakpoint(props.size, breakpoint);
  const size = String(ownSize ?? variant.props.size ?? base.props.size);
  const sizes = [kind.look.sizes, theme.components[kind.key]?.sizes].map(
    (table) => entry(table, size) as StyleRecord | undefined,
  );
  const themed = layOver(layOver(base, reader.sum(sizes, states)), variant);
  return props._label ? layOver(themed, props._label.layer) : themed;
}

/** Lays all layers of an element over each other, the caller's props last. */
export function composeLook(
  reader: RecordReader,
  gradientView: GradientView | undefined,
  kind: ElementKind,
  props: KitProps & LabelProps,
  slots: readonly StyleRecord[],
  states: States,
): Look {
  const themed = readThemed(reader, kind, props, slots, states);
  const own = readLayer({ ...props, style: undefined }, reader.setting, states);
  const all = layOver(themed, own);
  const fill = takeGradient(all.style, gradientView);
  const isOneLine = all.style.whiteSpace === "nowrap" && all.style.textOverflow === "ellipsis";
  const hasLimit = isOneLine || Boolean(all.props.noOfLines);
  const look: Look = {
    style: finishStyle(all.style, kind.surface, reader.setting, hasLimit),
    props: {},
    native: {},
    label: all.label && carry(all.label),
    inline: kind.surface === "text" ? carry(fontOf(all)) : undefined,
    colors: findColors(all.style),
    fill,
    reacts: all.reacts,
  };
  for (const [name, value] of Object.entries(themed.props)) {
    const use = kind.uses[name] ?? learnUse(kind, name);
    (use === PropUse.native ? look.native : look.props)[name] = value;
  }
  if (isOneLine) look.props.noOfLines ??= 1;
  return look;
}
