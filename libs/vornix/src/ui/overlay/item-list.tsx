import { useEffect, useRef } from "react";
import { View, type ViewProps } from "react-native";
import { focusChosenItem, handleItemKey } from "./item-focus";
import { keyPresses } from "./key-presses";

interface ItemListProps extends ViewProps {
  /** The role of the items between which the arrow keys move. */
  itemRole: string;
  /** Moves the focus into the list when it opens, so that the keys work at once. */
  takesFocus?: boolean;
}

/** A list with keyboard navigation. */
export function ItemList({ itemRole, takesFocus, ...props }: ItemListProps) {
  const list = useRef<View>(null);
  useEffect(() => {
    if (takesFocus) focusChosenItem(list.current, itemRole);
  }, [itemRole, takesFocus]);
  const keys = keyPresses((key) => handleItemKey(list.current, itemRole, key));
  return <View ref={list} {...keys} {...props} />;
}
