/** Names of the native props that everything takes that scrolls. */
export const scrollProps = [
  ...["alwaysBounceHorizontal", "alwaysBounceVertical", "automaticallyAdjustContentInsets"],
  ...["automaticallyAdjustKeyboardInsets", "bounces", "contentContainerStyle", "contentInset"],
  ...[
    "contentInsetAdjustmentBehavior",
    "contentOffset",
    "decelerationRate",
    "directionalLockEnabled",
  ],
  ...["endFillColor", "fadingEdgeLength", "horizontal", "indicatorStyle", "invertStickyHeaders"],
  ...["keyboardDismissMode", "keyboardShouldPersistTaps", "maintainVisibleContentPosition"],
  ...["nestedScrollEnabled", "overScrollMode", "pagingEnabled", "persistentScrollbar"],
  ...["refreshControl", "scrollEnabled", "scrollEventThrottle", "scrollIndicatorInsets"],
  ...["scrollsToTop", "showsHorizontalScrollIndicator", "showsVerticalScrollIndicator"],
  ...["snapToAlignment", "snapToEnd", "snapToInterval", "snapToOffsets", "snapToStart"],
  ...["StickyHeaderComponent", "stickyHeaderHiddenOnScroll", "stickyHeaderIndices"],
  ...["centerContent", "disableIntervalMomentum", "maximumZoomScale", "minimumZoomScale"],
  ...["pinchGestureEnabled", "zoomScale"],
];

/** Those of lists that draw only what is in sight. */
export const listProps = [
  ...scrollProps,
  ...["CellRendererComponent", "ItemSeparatorComponent", "ListEmptyComponent"],
  ...["ListFooterComponent", "ListFooterComponentStyle", "ListHeaderComponent"],
  ...["ListHeaderComponentStyle", "data", "extraData", "getItem", "getItemCount", "getItemLayout"],
  ...["initialNumToRender", "initialScrollIndex", "inverted", "keyExtractor"],
  ...["maxToRenderPerBatch", "refreshing", "renderItem", "renderScrollComponent"],
  ...["updateCellsBatchingPeriod", "viewabilityConfig", "viewabilityConfigCallbackPairs"],
  ...["disableVirtualization", "progressViewOffset", "windowSize"],
];
