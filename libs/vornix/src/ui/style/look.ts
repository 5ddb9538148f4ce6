import type { ReactElement } from "react";
import { type ElementKind, findPropUse, PropUse } from "./element-kind";
import { type ElementColors, findColors, finishStyle } from "./finish-style";
import { type GradientView, takeGradient } from "./gradient-fill";
import { type Layer, layOver, readLayer } from "./layer";
import type { RecordReader } from "./record-reader";
import { entry } from "./scale";
import { atBreakpoint } from "./setting";
import type { States } from "./states";
import type { KitProps, StyleRecord } from "./style-types";

type Values = Record<string, unknown>;

/** Passes a label's styles to the text that renders it: `<Text {...label}>`. */
export interface LabelProps {
  _label?: { id: number; layer: Layer };
}

/** The merged style layers of an element. */
export interface Look {
  style: object;
  /** Props that style records set: for the element itself, and for its native element. */
  props: Values;
  native: Values;
  /** The styles of the text inside, if the element has label styles. */
  label: LabelProps | undefined;
  /** The font of this text, which nested texts inherit. */
  inline: LabelProps | undefined;
  /** Literal colours for native props: `color`, `fill`, `stroke`, `thumbColor` and the like. */
  colors: ElementColors;
  /** A gradient, to be rendered as the first child. */
  fill: ReactElement | null;
  /** The states that change the element's styles. Others needn't be tracked. */
  reacts: States;
}

let lastLabel = 0;

const toLabelProps = (layer: Layer): LabelProps => ({ _label: { id: ++lastLabel, layer } });

function fontOf({ style: { fontFamily, fontWeight, fontStyle } }: Layer): Layer {
  return { style: { fontFamily, fontWeight, fontStyle }, props: {}, reacts: 0 };
}

/** Resolves the styles of the kit and the theme: base, size, variant and label. */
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

/** Merges the layers of an element, the caller's props last. `Kit` adds the caller's `style`. */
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
    label: all.label && toLabelProps(all.label),
    inline: kind.surface === "text" ? toLabelProps(fontOf(all)) : undefined,
    colors: findColors(all.style),
    fill,
    reacts: all.reacts,
  };
  for (const [name, value] of Object.entries(themed.props)) {
    const use = kind.uses[name] ?? findPropUse(kind, name);
    (use === PropUse.native ? look.native : look.props)[name] = value;
  }
  if (isOneLine) look.props.noOfLines ??= 1;
  return look;
}
