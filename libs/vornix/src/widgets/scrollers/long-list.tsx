import { LegendList, type LegendListProps, type LegendListRef } from "@legendapp/list/react-native";
import type { Ref } from "react";
import { Platform, type ScrollViewProps, StyleSheet } from "react-native";

/** `scrollToIndex` reaches rows that were never drawn; `scrollToOffset`, `getState` and more. */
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
 * A list of any length and with rows of any height, such as a menu: it fills its room, draws what
 * is in sight and a little more, and keeps up with the finger. A row that comes back is made anew,
 * so what it must remember belongs into a store. Rows are drawn again when `renderItem`, their item
 * or `extraData` changes; so `renderItem` had better stay the same.
 */
export function LongList<Row>(props: LongListProps<Row>) {
  const { bounces, keyboardDismissMode, keyboardShouldPersistTaps, ...list } = props;
  const ofPhones = { bounces, keyboardDismissMode, keyboardShouldPersistTaps };
  return (
    <LegendList
      drawDistance={drawnAhead}
      recycleItems={false}
      style={styles.list}
      {...(list as LegendListProps<Row>)}
      // A browser scrolls an element of its own, which knows nothing of these.
      {...(Platform.OS === "web" ? undefined : ofPhones)}
    />
  );
}

/** In points: a phone scrolls on while the app still draws. */
const drawnAhead = 250;

// Measured before it has room, as when its sheet opens, it would stay as narrow as it was then.
const styles = StyleSheet.create({ list: { flex: 1, minWidth: "100%" } });
