import { type ReactNode, useRef, useState } from "react";
import { Platform, View } from "react-native";
import { KeyboardAvoidingView } from "vornix/ui/elements/keyboard-avoiding-view";
import { scaling } from "../layout/scaling";

interface AboveKeyboardProps {
  /** Makes room on iPhones too. Only for screens that open as cards over another screen. */
  onIPhones?: boolean;
  children: ReactNode;
}

/** Estimates how far below the window's top a card over another screen begins. */
const cardTop = () => scaling.vs(70);

/** Fits its content into the space above the keyboard. By default, only on Android. */
export function AboveKeyboard({ onIPhones = false, children }: AboveKeyboardProps) {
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
        enabled={onIPhones || Platform.OS === "android"}
        flex={1}
        keyboardVerticalOffset={Platform.OS === "ios" ? cardTop() : top}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}
