import { StyleSheet } from "react-native";
import { atBreakpoint, type Setting } from "./setting";
import { type StateBlock, type States, stateOfBlock } from "./states";
import { styleKeys } from "./style-keys";
import type { StyleRecord } from "./style-types";
import { readNativeValue, readValue } from "./values";

type Values = Record<string, unknown>;

/** A style record, resolved for one platform, breakpoint and state. */
export interface Layer {
  /** Native style properties. `null` removes the value of a lower layer. */
  style: Values;
  /** Props that the record sets, such as `variant`. */
  props: Values;
  label?: Layer;
  /** States that change the record's styles. */
  reacts: States;
}

const responsiveProps = new Set(["noOfLines", "size"]);

export function layOver(lower: Layer | undefined, upper: Layer): Layer {
  if (!lower) return upper;
  return {
    style: { ...lower.style, ...upper.style },
    props: { ...lower.props, ...upper.props },
    label: upper.label ? layOver(lower.label, upper.label) : lower.label,
    reacts: lower.reacts | upper.reacts,
  };
}

/**
 * Writes a value into all properties that a prop sets, except those that a prop with fewer
 * properties has set: `pt` overrides `p`.
 */
function write(style: Values, strengths: Values, sets: readonly string[], value: unknown) {
  for (const property of sets) {
    if ((strengths[property] as number) < sets.length) continue;
    strengths[property] = sets.length;
    style[property] = value;
  }
}

function readNativeStyle(given: object, setting: Setting, style: Values) {
  const strengths: Values = {};
  const native = StyleSheet.flatten(given) as Values;
  for (const name in native) {
    const key = styleKeys[name];
    if (!key) {
      if (setting.platform === "web") style[name] = native[name];
      continue;
    }
    const value = readNativeValue(key.kind, native[name], setting, key.sets[0]);
    if (value !== undefined) write(style, strengths, key.sets, value);
  }
}

/** Reads a record's own values and its label styles, but not its platform and state blocks. */
function readPlain(record: StyleRecord, setting: Setting): Layer {
  const layer: Layer = { style: {}, props: {}, reacts: 0 };
  const strengths: Values = {};
  for (const [name, given] of Object.entries(record)) {
    const key = styleKeys[name];
    if (key) {
      const value = readValue(key.kind, given, setting, key.sets[0]);
      if (value !== undefined) write(layer.style, strengths, key.sets, value);
    } else if (name.startsWith("_")) {
      if (given) layer.reacts |= stateOfBlock[name as StateBlock] ?? 0;
    } else if (given !== undefined && name !== "style") {
      const value = responsiveProps.has(name) ? atBreakpoint(given, setting.breakpoint) : given;
      if (value !== undefined) layer.props[name] = value;
    }
  }
  if (record.style) readNativeStyle(record.style, setting, layer.style);
  if (record._text) layer.label = readLayer(record._text, setting, 0);
  return layer;
}

/**
 * Resolves a record: its plain values, overridden by the platform's block, and then by the blocks
 * of the current states.
 */
export function readLayer(record: StyleRecord, setting: Setting, states: States): Layer {
  const platformBlock = record[`_${setting.platform}`];
  const blocks = platformBlock ? [record, platformBlock] : [record];
  let layer = readPlain(record, setting);
  if (platformBlock) layer = layOver(layer, readPlain(platformBlock, setting));
  if (!(layer.reacts & states)) return layer;
  for (const [block, state] of Object.entries(stateOfBlock)) {
    if (!(states & state)) continue;
    for (const { [block as StateBlock]: stateBlock } of blocks)
      if (stateBlock) layer = layOver(layer, readLayer(stateBlock, setting, 0));
  }
  return layer;
}
