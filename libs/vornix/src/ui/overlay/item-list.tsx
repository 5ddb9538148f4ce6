import { useEffect, useRef } from "react";
import { View, type ViewProps } from "react-native";
import { focusChosenItem, focusNextItem } from "./item-focus";
import { keyPresses } from "./key-presses";

interface ItemListProps extends ViewProps {
  /** The role of the elements between which the arrow keys move. */
  itemRole: string;
}

/** The list in a menu or a picker that has just opened. The arrow keys lead through it at once. */
export function ItemList({ itemRole, ...props }: ItemListProps) {
  const list = useRef<View>(null);
  useEffect(() => focusChosenItem(list.current, itemRole), [itemRole]);
  const keys = keyPresses((key) => focusNextItem(list.current, itemRole, key));
  return <View ref={list} {...keys} {...props} />;
}
