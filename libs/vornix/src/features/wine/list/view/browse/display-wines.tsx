/*
 * Shows one of three states: a spinner while the model loads, a list of wines, or an apology when
 * there are none. DisplayWines observes the model and picks the source, then passes the array to
 * Wines, which owns the list's ref and its scroll reporting. Each row is a WineListItem with a
 * divider, and receives the button setting from the caller unchanged.
 */
import { observer } from "mobx-react-lite";
import { useCallback, useRef } from "react";
import type { Animated } from "react-native";
import type { Wine } from "vornix/api/types/wine-list-types";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Divider } from "vornix/ui/elements/divider";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { LongList, type LongListRef } from "vornix/widgets/scrollers/long-list";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useWineList } from "../../../use-wine";
import { type BottomCTA, WineListItem } from "../wine-list-item";
import { useScrollReport } from "./use-scroll-report";

interface DisplayWinesProps {
  scrollY: Animated.Value;
  /** The button on a wine's page, if the page is opened from this list. */
  showBottomCTA?: BottomCTA;
}

/** The wines found by the search, or else those of the category that pass the filters. */
export const DisplayWines = observer(function DisplayWines(props: DisplayWinesProps) {
  const { wineListModel: model } = useWineList();
  // An active search replaces the filtered results rather than narrowing them here.
  const wines = model.isSearchActive ? model.searchResults : model.wineResults;
  // Checked before the length, so that an empty result during loading isn't announced as no wines
  // found.
  if (model.loading) {
    return (
      <Center flex={1}>
        <Spinner accessibilityLabel="Searching" />
      </Center>
    );
  }
  return wines.length ? <Wines {...props} wines={wines} /> : <NoWines />;
});

/**
 * Mounted only when there are wines, so its ref and scroll hook start anew after a spinner or an
 * empty result.
 */
function Wines({ wines, scrollY, showBottomCTA }: DisplayWinesProps & { wines: Wine[] }) {
  const list = useRef<LongListRef>(null);
  const onScroll = useScrollReport(scrollY, wines, list);
  // Changes when `showBottomCTA` does, so that rows are drawn with the new button.
  const draw = useCallback(
    ({ item }: { item: Wine }) => (
      <>
        <WineListItem showBottomCTA={showBottomCTA} wine={item} />
        <Divider bg="wineListItemDividerColor" />
      </>
    ),
    [showBottomCTA],
  );
  return (
    <Box flex={1}>
      <LongList
        data={wines}
        estimatedItemSize={95}
        keyExtractor={idOf}
        onScroll={onScroll}
        ref={list}
        renderItem={draw}
        showsVerticalScrollIndicator={false}
      />
    </Box>
  );
}

const idOf = ({ wineID }: Wine) => wineID;

const NoWines = () => (
  <Center flex={1} px={8} space={6}>
    <BrandIcon alt="" height={112} iconName="no-wines-found" width={77} />
    <Text accessibilityLiveRegion="polite" color="role.body" fontSize={16} textAlign="center">
      Our apologies, we do not feature that selection on our wine list.
    </Text>
  </Center>
);
