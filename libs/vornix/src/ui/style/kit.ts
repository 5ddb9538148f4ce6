import { StyleSheet } from "react-native";
import { type ElementKind, findPropUse, PropUse } from "./element-kind";
import type { GradientView } from "./gradient-fill";
import { composeLook, type LabelProps, type Look } from "./look";
import { RecordReader } from "./record-reader";
import type { Setting } from "./setting";
import { findSlots, type Slots } from "./slots";
import { State, type States, touchStates } from "./states";
import type { KitProps } from "./style-types";

type Values = Record<string, unknown>;

export interface KitElement<Props> extends Omit<Look, "props"> {
  /** The style for the native element, the caller's own `style` included. */
  style: object;
  /** The props for the native element, such as children and handlers. */
  native: Values;
  /** The element's own props: those of the theme, overridden by the caller's. */
  props: Props;
  isDisabled: boolean;
}

/** The cache is emptied when it has this many styles. */
const MAX_LOOKS = 4000;
/**
 * Number of uses after which a style gets a style sheet. For a rare style, creating one isn't worth
 * the time.
 */
const USES_BEFORE_SHEET = 8;

const textOf = (value: unknown) =>
  typeof value === "object" ? JSON.stringify(value) : (value as string);

const isEmpty = (values: Values) => {
  for (const _ in values) return false;
  return true;
};

/** Merges the caller's props over the theme's. Undefined props override nothing. */
function mergeProps<Props extends object>(themed: Values, own: Props): Props {
  if (isEmpty(themed)) return own;
  const merged: Values = { ...themed };
  for (const name in own) if (own[name] !== undefined) merged[name] = own[name];
  return merged as Props;
}

/**
 * Resolves the styles of elements for one theme, platform and breakpoint. Caches the result for
 * each combination of style props.
 */
export class Kit {
  private readonly looks = new Map<string, { look: Look; uses: number }>();
  private readonly reader: RecordReader;

  constructor(
    readonly setting: Setting,
    private readonly gradientView?: GradientView,
  ) {
    this.reader = new RecordReader(setting);
  }

  element<Props extends KitProps>(
    kind: ElementKind,
    props: Props & LabelProps,
    states: States,
  ): KitElement<Props> {
    const native: Values = {};
    let key = `${kind.id}`;
    for (const name in props) {
      const use = kind.uses[name] ?? findPropUse(kind, name);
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
      ...look,
      style: props.style ? [look.style, props.style] : look.style,
      native: isEmpty(look.native) ? native : { ...look.native, ...native },
      props: mergeProps(look.props, props),
      isDisabled,
    };
  }

  private slots(kind: ElementKind, props: KitProps & LabelProps): Slots {
    const variant =
      props.variant ??
      (props._label?.layer.props.variant as string | undefined) ??
      (this.reader.base(kind, 0).props.variant as string | undefined);
    return findSlots(kind, this.setting.theme.components[kind.key], variant, props);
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
      if (this.looks.size >= MAX_LOOKS) this.looks.clear();
      const look = composeLook(this.reader, this.gradientView, kind, props, slots.records, states);
      this.looks.set(name, { look, uses: 1 });
      return look;
    }
    known.uses += 1;
    if (known.uses === USES_BEFORE_SHEET) {
      known.look.style = StyleSheet.create({ known: known.look.style }).known;
    }
    return known.look;
  }
}
