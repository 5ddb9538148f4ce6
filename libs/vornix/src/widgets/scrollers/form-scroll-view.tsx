import { type ReactNode, type Ref, useRef, useState } from "react";
import { type ScrollView as NativeScrollView, Platform, View } from "react-native";
import { KeyboardAvoidingView } from "vornix/ui/elements/keyboard-avoiding-view";
import { ScrollView, type ScrollViewProps } from "vornix/ui/elements/scroll-view";

interface FormScrollViewProps extends ScrollViewProps {
  ref?: Ref<NativeScrollView>;
  /** Stays in sight below what scrolls. An iPhone's keyboard covers it. */
  footer?: ReactNode;
}

/** Scrolls a page with fields, and keeps the one in use above the keyboard. */
export function FormScrollView({ footer, ...scroll }: FormScrollViewProps) {
  const area = useRef<View>(null);
  const [top, setTop] = useState(0);
  return (
    <View
      onLayout={() => area.current?.measureInWindow((_x, y) => setTop(y))}
      ref={area}
      style={{ flex: 1 }}
    >
      <KeyboardAvoidingView
        behavior="padding"
        // An iPhone scrolls by itself, and only as far as the field needs.
        enabled={Platform.OS === "android"}
        flex={1}
        keyboardVerticalOffset={top}
      >
        <ScrollView
          automaticallyAdjustKeyboardInsets
          flex={1}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          {...scroll}
        />
        {footer}
      </KeyboardAvoidingView>
    </View>
  );
}
