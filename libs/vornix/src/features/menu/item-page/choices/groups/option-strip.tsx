import { useCallback } from "react";
import { StyleSheet } from "react-native";
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { FlatList } from "vornix/ui/elements/flat-list";
import type { ConfigOptionView } from "../../../item/views";
import type { PropertyProps } from "../choice-props";

interface OptionStripProps extends Pick<PropertyProps, "options" | "renderItem"> {
  /** Around each option. */
  gaps: Pick<BoxProps, "mx" | "my">;
}

const keyOf = ({ id }: ConfigOptionView) => id;

/** Options side by side, as many as the guest scrolls to. */
export function OptionStrip({ options, renderItem, gaps: { mx, my } }: OptionStripProps) {
  const draw = useCallback(
    ({ item }: { item: ConfigOptionView }) => (
      <Box mx={mx} my={my}>
        {renderItem(item)}
      </Box>
    ),
    [renderItem, mx, my],
  );
  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={options}
      horizontal
      initialNumToRender={3}
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      maxToRenderPerBatch={3}
      overScrollMode="never"
      renderItem={draw}
      showsHorizontalScrollIndicator={false}
      windowSize={7}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 8 } });
