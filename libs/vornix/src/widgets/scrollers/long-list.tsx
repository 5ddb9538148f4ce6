import { LegendList, type LegendListProps, type LegendListRef } from "@legendapp/list/react-native";
import type { Ref } from "react";
import { StyleSheet } from "react-native";

/** `scrollToIndex` reaches rows that were never drawn; `scrollToOffset`, `getState` and more. */
export type LongListRef = LegendListRef;

export type LongListProps<Row> = LegendListProps<Row> & {
  data: readonly Row[];
  ref?: Ref<LongListRef>;
};

/**
 * A list of any length and with rows of any height, such as a menu: it fills its room, draws what
 * is in sight and a little more, and keeps up with the finger. A row that comes back is made anew,
 * so what it must remember belongs into a store. Rows are drawn again when `renderItem`, their item
 * or `extraData` changes; so `renderItem` had better stay the same.
 */
export const LongList = <Row,>(props: LongListProps<Row>) => (
  <LegendList drawDistance={drawnAhead} style={styles.list} {...props} />
);

/** In points: a phone scrolls on while the app still draws. */
const drawnAhead = 600;

const styles = StyleSheet.create({ list: { flex: 1 } });
