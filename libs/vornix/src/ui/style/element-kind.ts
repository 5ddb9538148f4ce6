import type { Surface } from "./finish-style";
import { styleKeys } from "./style-keys";
import type { ComponentKey, ComponentTheme } from "./theme-types";

/** What happens to a prop of an element. */
export const PropUse = { drop: 1, style: 2, native: 3 } as const;
type PropUse = (typeof PropUse)[keyof typeof PropUse];

export interface ElementKind {
  /** Tells kinds apart that share a key. */
  id: number;
  key: ComponentKey;
  surface: Surface;
  /** The kit's own look of the element, beneath everything that a theme says. */
  look: ComponentTheme;
  /** What happens to each prop; filled as names turn up. */
  uses: Record<string, PropUse | undefined>;
  /** Takes its look from the text around it instead of from the theme. */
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
/** Blocks such as `_pressed`. The look that a label brings along counts by its number alone. */
const blockName = /^_(?!label$)/;

let lastId = 0;

/** Every kind that was defined, for those who look up the look of an element by its key. */
export const elementKinds = new Map<string, ElementKind>();

/**
 * Describes a kind of element: the key under which themes style it, what it draws on, the kit's
 * own look, and the props of its native element beyond those of every view.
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

/** Finds out, once for each name, what a kind does with a prop. */
export function learnUse(kind: ElementKind, name: string): PropUse {
  let use: PropUse = PropUse.drop;
  if (styleKeys[name] || blockName.test(name)) use = PropUse.style;
  else if (nativeName.test(name)) use = PropUse.native;
  kind.uses[name] = use;
  return use;
}
