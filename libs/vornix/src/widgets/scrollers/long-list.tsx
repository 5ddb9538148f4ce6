import { LegendList, type LegendListProps, type LegendListRef } from "@legendapp/list/react-native";
import type { Ref } from "react";
import { Platform, type ScrollViewProps, StyleSheet } from "react-native";

export type LongListRef = LegendListRef;

type KeyboardProps = Pick<
  ScrollViewProps,
  "bounces" | "keyboardDismissMode" | "keyboardShouldPersistTaps"
>;

export type LongListProps<Row> = Omit<LegendListProps<Row>, keyof KeyboardProps> &
  KeyboardProps & {
    data: readonly Row[];
    ref?: Ref<LongListRef>;
  };

/**
 * A list that renders only the rows in or near the visible area. Rows can lose their state when
 * they are scrolled away, so keep the state in a store.
 */
export function LongList<Row>(props: LongListProps<Row>) {
  const { bounces, keyboardDismissMode, keyboardShouldPersistTaps, ...list } = props;
  const ofPhones = { bounces, keyboardDismissMode, keyboardShouldPersistTaps };
  return (
    <LegendList
      drawDistance={renderAhead}
      // The list keeps its rendered rows until their data or this changes.
      extraData={list.renderItem}
      recycleItems={false}
      style={styles.list}
      {...(list as LegendListProps<Row>)}
      // In a browser, the list scrolls an element that doesn't support these props.
      {...(Platform.OS === "web" ? undefined : ofPhones)}
    />
  );
}

/** How far beyond the visible area rows are rendered, in points. */
const renderAhead = 250;

// Without `minWidth`, a list that is measured while its sheet opens would stay too narrow.
const styles = StyleSheet.create({ list: { flex: 1, minWidth: "100%" } });
