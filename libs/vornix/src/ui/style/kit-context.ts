import { createContext, use } from "react";
import type { ElementKind } from "./element-kind";
import { Kit, type KitElement } from "./kit";
import { kitTheme } from "./kit-theme";
import type { LabelProps } from "./look";
import type { States } from "./states";
import type { KitProps } from "./style-types";

/** The kit for elements outside a provider. It has the default theme. */
export const defaultKit = new Kit({
  theme: { ...kitTheme, components: {} },
  platform: "ios",
  breakpoint: "base",
  hasFontFace: () => true,
});

export const KitContext = createContext(defaultKit);

/**
 * Makes an element of the kit: resolves its styles for the theme in effect, and sorts its props
 * into those of the native element and those that it reads itself.
 *
 *     const kind = defineElement("Badge", "view", { baseStyle: { px: 2, rounded: "sm" } });
 *
 *     function Badge(props: BadgeProps) {
 *       const { style, native, label, fill } = useElement(kind, props);
 *       return (
 *         <NativeView {...native} style={style}>
 *           {fill}
 *           <Text {...label}>{props.children}</Text>
 *         </NativeView>
 *       );
 *     }
 *
 * `states` are those that hold now, such as `State.pressed | State.focus`; "disabled" is found
 * in the props. Read the props from the result (`element.props.size`): a theme may set them too.
 */
export function useElement<Props extends KitProps>(
  kind: ElementKind,
  props: Props & LabelProps,
  states: States = 0,
): KitElement<Props> {
  return use(KitContext).element(kind, props, states);
}
