import type { ReactNode, Ref } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { ScrollView, type ScrollViewProps } from "vornix/ui/elements/scroll-view";
import { AboveKeyboard } from "./above-keyboard";

interface FormScrollViewProps extends ScrollViewProps {
  ref?: Ref<NativeScrollView>;
  /**
   * Stays visible below the scrolling content. An iPhone's keyboard covers it unless `liftsFooter`
   * is set.
   */
  footer?: ReactNode;
  /**
   * Keeps the footer above the keyboard on iPhones too. Only for short forms on screens that open
   * as cards over another screen.
   */
  liftsFooter?: boolean;
}

/** A scrolling form that keeps the focused field above the keyboard. */
export const FormScrollView = ({ footer, liftsFooter, ...scroll }: FormScrollViewProps) => (
  <AboveKeyboard onIPhones={liftsFooter}>
    <ScrollView
      // With this, iOS scrolls by itself, and only as far as the focused field needs.
      automaticallyAdjustKeyboardInsets={!liftsFooter}
      flex={1}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...scroll}
    />
    {footer}
  </AboveKeyboard>
);
