import { observer } from "mobx-react-lite";
import { type ReactNode, type RefObject, useState } from "react";
import { type ScrollView as NativeScrollView, Platform, StyleSheet } from "react-native";
import { KeyboardAvoidingView } from "vornix/ui/elements/keyboard-avoiding-view";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { scaling } from "vornix/widgets/layout/scaling";
import { type ItemPlace, useDetailModel } from "../place";

export interface PlatformSpecificViewProps {
  scrollRef: RefObject<NativeScrollView | null>;
  type?: ItemPlace;
  /** How far the content stays from the keyboard, where the usual distance doesn't suit. */
  keyboardOffset?: number;
  children: ReactNode;
}

/**
 * Scrolls a dish that is being put together, and moves what the guest types above the keyboard. It
 * holds still while the guest drags a slider in it.
 */
export const PlatformSpecificView = observer(function PlatformSpecificView({
  scrollRef,
  type,
  keyboardOffset,
  children,
}: PlatformSpecificViewProps) {
  const { isScrollEnabledFlag } = useDetailModel(type);
  const [usualOffset] = useState(() => (Platform.OS === "ios" ? scaling.vs(70) : -150));
  return (
    <KeyboardAvoidingView
      behavior="position"
      bg="editProfileScreensBackgroundColor"
      contentContainerStyle={styles.fill}
      flex={1}
      keyboardVerticalOffset={keyboardOffset ?? usualOffset}
    >
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        ref={scrollRef}
        scrollEnabled={isScrollEnabledFlag}
        showsVerticalScrollIndicator={false}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 120 },
});
