import type { Surface } from "./finish-style";
import { styleKeys } from "./style-keys";
import type { ComponentKey, ComponentTheme } from "./theme-types";

/** How a prop of an element is used. */
export const PropUse = { drop: 1, style: 2, native: 3 } as const;
type PropUse = (typeof PropUse)[keyof typeof PropUse];

export interface ElementKind {
  /** Distinguishes kinds that share a key. */
  id: number;
  key: ComponentKey;
  surface: Surface;
  /** The kit's default styles, which themes override. */
  look: ComponentTheme;
  /** How each prop is used. A prop that isn't listed is added when it first occurs. */
  uses: Record<string, PropUse | undefined>;
  /** Whether it is a text inside another one, which has no base style of its own. */
  isInline?: boolean;
}

const viewProps = [
  "children",
  "collapsable",
  "focusable",
  "hitSlop",
  "id",
  "importantForAccessibility",
  "nativeID",
  "needsOffscreenAlphaCompositing",
  "pointerEvents",
  "ref",
  "removeClippedSubviews",
  "role",
  "screenReaderFocusable",
  "tabIndex",
  "testID",
];
const nativeName = /^(accessib|aria-|on[A-Z])/;
/** Matches the names of style blocks such as `_pressed`, but not the prop `_label`. */
const blockName = /^_(?!label$)/;

let lastId = 0;

/** Kinds by key, for looking up an element's default styles. */
export const elementKinds = new Map<string, ElementKind>();

/**
 * Defines a kind of element: its theme key, the type of its native element, the kit's default
 * styles, and the native props that it takes beyond those of every view.
 */
export function defineElement(
  key: ComponentKey,
  surface: Surface,
  look: ComponentTheme = {},
  nativeProps: readonly string[] = [],
): ElementKind {
  const uses = Object.create(null);
  for (const name of [...viewProps, ...nativeProps]) uses[name] = PropUse.native;
  const kind = { id: ++lastId, key, surface, look, uses };
  elementKinds.set(key, kind);
  return kind;
}

/** Determines how a kind uses a prop, and caches the result. */
export function findPropUse(kind: ElementKind, name: string): PropUse {
  let use: PropUse = PropUse.drop;
  if (styleKeys[name] || blockName.test(name)) use = PropUse.style;
  else if (nativeName.test(name)) use = PropUse.native;
  kind.uses[name] = use;
  return use;
}
