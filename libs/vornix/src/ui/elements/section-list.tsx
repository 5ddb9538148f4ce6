import type { Ref } from "react";
import {
  SectionList as NativeSectionList,
  type SectionListProps as NativeSectionListProps,
} from "react-native";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { KitProps } from "../style/style-types";
import { listContent, listSteps } from "./list-drawing";
import { useListItems } from "./list-item";
import { listProps } from "./scroll-props";

const kind = defineElement("SectionList", "view", {}, [
  ...listProps,
  "SectionSeparatorComponent",
  "renderSectionFooter",
  "renderSectionHeader",
  "sections",
  "stickySectionHeadersEnabled",
]);

interface SectionListProps<Item, Section>
  extends KitProps,
    Omit<NativeSectionListProps<Item, Section>, keyof KitProps> {
  ref?: Ref<NativeSectionList<Item, Section>>;
}

export function SectionList<Item, Section>(props: SectionListProps<Item, Section>) {
  const { native, style } = useElement(kind, props);
  const list = native as unknown as NativeSectionListProps<Item, Section>;
  return (
    <NativeSectionList
      {...listSteps}
      {...list}
      contentContainerStyle={listContent(list.contentContainerStyle, Boolean(list.horizontal))}
      renderItem={useListItems(list.renderItem, list.extraData)}
      style={style}
    />
  );
}
