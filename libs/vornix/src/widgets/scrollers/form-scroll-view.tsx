import { type ReactNode, type Ref, useRef, useState } from "react";
import { type ScrollView as NativeScrollView, Platform, View } from "react-native";
import { KeyboardAvoidingView } from "vornix/ui/elements/keyboard-avoiding-view";
import { ScrollView, type ScrollViewProps } from "vornix/ui/elements/scroll-view";
import { scaling } from "../layout/scaling";

interface FormScrollViewProps extends ScrollViewProps {
  ref?: Ref<NativeScrollView>;
  /** Stays in sight below what scrolls. An iPhone's keyboard covers it. */
  footer?: ReactNode;
  /** For a short form on a screen over another one: the footer stays above every keyboard. */
  liftsFooter?: boolean;
}

/** An iPhone draws such screens as cards, and doesn't tell how far from the top they begin. */
const topOfCard = () => scaling.vs(70);

/** Scrolls a page with fields, and keeps the one in use above the keyboard. */
export function FormScrollView({ footer, liftsFooter, ...scroll }: FormScrollViewProps) {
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
        enabled={liftsFooter || Platform.OS === "android"}
        flex={1}
        keyboardVerticalOffset={liftsFooter && Platform.OS === "ios" ? topOfCard() : top}
      >
        <ScrollView
          automaticallyAdjustKeyboardInsets={!liftsFooter}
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
