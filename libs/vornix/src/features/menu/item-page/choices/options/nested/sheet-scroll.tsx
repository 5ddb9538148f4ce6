import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { Animated, Platform, StyleSheet, View } from "react-native";
import { useMenuList } from "vornix/features/ordering/use-menu-list";

/**
 * The scroll view of a sheet. iOS shows its own scroll bar only while scrolling, so this component
 * renders a permanent one there.
 */
export const SheetScroll = observer(function SheetScroll({ children }: { children: ReactNode }) {
  const { isScrollEnabledFlag } = useMenuList().menuDetailModel;
  const [visible, setVisible] = useState(0);
  const [content, setContent] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));
  const isLonger = content > visible && visible > 0;
  const hasOwnBar = isLonger && Platform.OS === "ios";
  return (
    <View style={styles.area}>
      <Animated.ScrollView
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={(_width, height) => setContent(height)}
        onLayout={({ nativeEvent }) => setVisible(nativeEvent.layout.height)}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: Platform.OS !== "web",
        })}
        persistentScrollbar={isLonger}
        scrollEnabled={isScrollEnabledFlag}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={!hasOwnBar}
        style={styles.scroll}
      >
        {children}
      </Animated.ScrollView>
      {hasOwnBar && (
        <View pointerEvents="none" style={styles.track}>
          <Animated.View
            style={[
              styles.thumb,
              {
                transform: [
                  {
                    translateY: offset.interpolate({
                      inputRange: [0, content - visible],
                      outputRange: [0, visible * (1 - thumbShare)],
                      extrapolateLeft: "clamp",
                    }),
                  },
                ],
              },
            ]}
          />
        </View>
      )}
    </View>
  );
});

/** The height of the scroll bar's thumb, as a share of the track's. */
const thumbShare = 0.45;

const styles = StyleSheet.create({
  area: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  track: {
    backgroundColor: "rgba(150,150,150,0.1)",
    borderRadius: 20,
    bottom: 0,
    position: "absolute",
    right: 0,
    top: 0,
    width: "2%",
  },
  thumb: {
    backgroundColor: "rgba(70,70,70,0.3)",
    borderRadius: 20,
    height: `${thumbShare * 100}%`,
  },
});
