import type { Ref } from "react";
import {
  FlatList as NativeFlatList,
  type FlatListProps as NativeFlatListProps,
} from "react-native";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { KitProps } from "../style/style-types";
import { listContent, listSteps } from "./list-drawing";
import { useListItems } from "./list-item";
import { listProps } from "./scroll-props";

const kind = defineElement("FlatList", "view", {}, [
  ...listProps,
  "columnWrapperStyle",
  "numColumns",
]);

export interface FlatListProps<Item>
  extends KitProps,
    Omit<NativeFlatListProps<Item>, keyof KitProps> {
  ref?: Ref<NativeFlatList<Item>>;
}

/** A list for many items, which doesn't render all of them at once. */
export function FlatList<Item>(props: FlatListProps<Item>) {
  const { native, style } = useElement(kind, props);
  const list = native as unknown as NativeFlatListProps<Item>;
  return (
    <NativeFlatList
      {...listSteps}
      {...list}
      contentContainerStyle={listContent(list.contentContainerStyle, Boolean(list.horizontal))}
      renderItem={useListItems(list.renderItem, list.extraData)}
      style={style}
    />
  );
}
