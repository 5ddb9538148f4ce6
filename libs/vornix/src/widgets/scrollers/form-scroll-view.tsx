import type { ReactNode, Ref } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { ScrollView, type ScrollViewProps } from "vornix/ui/elements/scroll-view";
import { AboveKeyboard } from "./above-keyboard";

interface FormScrollViewProps extends ScrollViewProps {
  ref?: Ref<NativeScrollView>;
  /** Stays below the scrolling content. */
  footer?: ReactNode;
  /**
   * Keeps the footer above the keyboard on iPhones too. Only for screens that open as cards over
   * another screen.
   */
  liftsFooter?: boolean;
}

/** A scrolling form that makes room for the keyboard. */
export const FormScrollView = ({ footer, liftsFooter, ...scroll }: FormScrollViewProps) => (
  <AboveKeyboard onIPhones={liftsFooter}>
    <ScrollView
      // Makes iOS scroll the focused field above the keyboard.
      automaticallyAdjustKeyboardInsets={!liftsFooter}
      flex={1}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...scroll}
    />
    {footer}
  </AboveKeyboard>
);
