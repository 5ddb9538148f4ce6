/** Reads the texts on the screen from the tree of views. */
import { refuse, shownViews, type View } from "./views";

interface Element {
  view: View;
  text: string;
  label?: string;
  isDisabled?: boolean;
}

const textOf = ({ name, props, children }: View): string =>
  name === "RCTRawText" ? String(props.text) : children.map(textOf).join("");

/**
 * Returns the visible children: the active tab, and of a stack the last opaque screen with those
 * above it. Ignores the opacity of views, because native animations never change it here.
 */
function visibleChildren({ name, children }: Pick<View, "name" | "children">) {
  const shown = children.filter(
    ({ props }) => props.display !== "none" && props.activityState !== 0,
  );
  if (name !== "RNSScreenStack") return shown;
  const last = shown.findLastIndex(
    ({ props }) => !/^(transparent|contained)/.test(String(props.stackPresentation)),
  );
  return shown.slice(Math.max(last, 0));
}

/**
 * Yields everything with a text or an accessibility label. Texts inherit the label and the state of
 * their parents.
 */
function* elements(list: View[], parent: Partial<Element> = {}): Generator<Element> {
  for (const view of list) {
    const { name, props } = view;
    const own = props.accessibilityLabel as string | undefined;
    const state = props.accessibilityState as { disabled?: boolean } | undefined;
    const isDisabled = parent.isDisabled || state?.disabled === true;
    const label = own ?? parent.label;
    if (name === "RCTText") yield { view, text: textOf(view).trim(), label, isDisabled };
    else if (name === "RCTRawText") refuse(`the text "${props.text}" outside of a <Text>`);
    else {
      const isField = /TextInput/.test(name);
      const text = isField ? `[${props.text || props.value || props.placeholder || ""}]` : "";
      if (own || text) yield { view, text, label: own, isDisabled };
      yield* elements(visibleChildren(view), { label, isDisabled });
    }
  }
}

export const elementsOnScreen = () => [
  ...elements(visibleChildren({ name: "", children: shownViews() })),
];

const normalize = (text = "") => text.toLowerCase().replace(/[^a-z0-9]+/g, " ");

/** Returns all texts, and in parentheses labels of elements without a text. */
export function readScreen(): string[] {
  const seen = elementsOnScreen();
  const texts = seen.map(({ text }) => text).filter(Boolean);
  const allText = texts.map(normalize).join("|");
  const labels = seen
    .filter(({ text, label }) => !text && !allText.includes(normalize(label)))
    .map(({ label }) => `(${label})`);
  return [...texts, ...new Set(labels)];
}
