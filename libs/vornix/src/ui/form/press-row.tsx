import { type ReactNode, useState } from "react";
import { Pressable } from "react-native";
import type { PressableProps } from "../elements/create-pressable";
import { followStates } from "../elements/follow-states";
import { usePressArea } from "../elements/use-press-area";
import { withLabel } from "../elements/with-label";
import type { ElementKind } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { KitProps } from "../style/style-types";

interface PressRowProps extends Omit<PressableProps, "onPress"> {
  kind: ElementKind;
  onPress: () => void;
  /** Renders a mark before the label. Gets the row's props, including those that the theme sets. */
  mark?: (themed: KitProps) => ReactNode;
  /** Rendered after the label. */
  icon?: ReactNode;
}

/** A pressable row with a label between a mark and an icon. */
export function PressRow({ kind, onPress, mark, icon, ...props }: PressRowProps) {
  const [touched, setTouched] = useState(0);
  const element = useElement(kind, { ...props, onPress }, touched | (props.states ?? 0));
  followStates(element, setTouched);
  return (
    <Pressable {...usePressArea(element)} style={element.style}>
      {mark?.(element.props)}
      {withLabel(props.children, element.label)}
      {icon}
    </Pressable>
  );
}
