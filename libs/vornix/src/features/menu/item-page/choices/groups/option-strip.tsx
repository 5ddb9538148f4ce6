import { observer } from "mobx-react-lite";
import { use, useCallback, useMemo } from "react";
import { StyleSheet } from "react-native";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { FlatList } from "vornix/ui/elements/flat-list";
import type { ConfigOptionView } from "../../../item/views";
import type { PropertyProps } from "../choice-props";
import { SiteComponents } from "../site-components";

export interface OptionStripProps extends Pick<PropertyProps, "options" | "renderItem"> {
  /** The margins of each option. */
  gaps: Pick<BoxProps, "mx" | "my">;
}

const keyOf = ({ id }: ConfigOptionView) => id;

const asRow = (option: ConfigOptionView): ConfigOptionView =>
  option.variant === "CAROUSEL_ITEM" ? { ...option, variant: "LIST_ITEM" } : option;

/** A horizontally scrolling row of options. */
export const OptionStrip = observer(function OptionStrip(props: OptionStripProps) {
  const { options, renderItem, gaps } = props;
  const { mx, my } = gaps;
  const { showListItemWithAccordion } = useMenuList().menuDetailModel;
  const site = use(SiteComponents);
  // With `showListItemWithAccordion`, options with groups render as list items. Do the same for the
  // options beside them, so that all look alike.
  const alike = useMemo(() => {
    const isMixed = options.some(({ variant }) => variant === "CAROUSEL_ITEM_WITH_SLIDER");
    return showListItemWithAccordion && isMixed ? options.map(asRow) : options;
  }, [options, showListItemWithAccordion]);

  const draw = useCallback(
    ({ item }: { item: ConfigOptionView }) => (
      <Box mx={mx} my={my}>
        {renderItem(item)}
      </Box>
    ),
    [renderItem, mx, my],
  );
  if (site) return <site.Strip {...props} options={alike} />;
  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={alike}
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
});

const styles = StyleSheet.create({ content: { paddingHorizontal: 8 } });
