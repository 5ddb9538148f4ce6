import { observer } from "mobx-react-lite";
import { type ReactNode, type RefObject, useRef, useState } from "react";
import { type ScrollView as NativeScrollView, Platform, StyleSheet, View } from "react-native";
import { KeyboardAvoidingView } from "vornix/ui/elements/keyboard-avoiding-view";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { type ItemPlace, useDetailModel } from "../place";

interface PlatformSpecificViewProps {
  scrollRef: RefObject<NativeScrollView | null>;
  type?: ItemPlace;
  children: ReactNode;
}

/** The scroll view of a dish's page or sheet. It doesn't scroll while the guest drags a slider. */
export const PlatformSpecificView = observer(function PlatformSpecificView({
  scrollRef,
  type = "menu-details",
  children,
}: PlatformSpecificViewProps) {
  const { isScrollEnabledFlag } = useDetailModel(type);
  const area = useRef<View>(null);
  const [top, setTop] = useState(0);
  // Only pages have to avoid the keyboard here, because sheets move above it as a whole.
  const isPage = type === "menu-details";
  return (
    <View
      onLayout={() => area.current?.measureInWindow((_x, y) => setTop(y))}
      ref={area}
      style={styles.area}
    >
      <KeyboardAvoidingView
        behavior="padding"
        bg="editProfileScreensBackgroundColor"
        // On iOS, `automaticallyAdjustKeyboardInsets` avoids the keyboard.
        enabled={isPage && Platform.OS === "android"}
        flex={1}
        keyboardVerticalOffset={top}
      >
        <ScrollView
          automaticallyAdjustKeyboardInsets={isPage}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          ref={scrollRef}
          scrollEnabled={isScrollEnabledFlag}
          showsVerticalScrollIndicator={false}
        >
          {children}
        </ScrollView>
      </KeyboardAvoidingView>
    </View>
  );
});

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 120 },
});
