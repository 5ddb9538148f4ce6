import { type ReactNode, useRef, useState } from "react";
import { Platform, View } from "react-native";
import { KeyboardAvoidingView } from "vornix/ui/elements/keyboard-avoiding-view";
import { scaling } from "../layout/scaling";

interface AboveKeyboardProps {
  /** On an iPhone, too. There, this is for screens that open over another one. */
  onIPhones?: boolean;
  children: ReactNode;
}

/** An iPhone draws such screens as cards, and doesn't tell how far from the top they begin. */
const topOfCard = () => scaling.vs(70);

/** Fills what room the keyboard leaves. */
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
        keyboardVerticalOffset={Platform.OS === "ios" ? topOfCard() : top}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}
