import type { ReactNode, Ref } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { ScrollView, type ScrollViewProps } from "vornix/ui/elements/scroll-view";
import { AboveKeyboard } from "./above-keyboard";

interface FormScrollViewProps extends ScrollViewProps {
  ref?: Ref<NativeScrollView>;
  /** Stays in sight below what scrolls. An iPhone's keyboard covers it. */
  footer?: ReactNode;
  /** For a short form on a screen over another one: the footer stays above every keyboard. */
  liftsFooter?: boolean;
}

/** Scrolls a page with fields, and keeps the one in use above the keyboard. */
export const FormScrollView = ({ footer, liftsFooter, ...scroll }: FormScrollViewProps) => (
  <AboveKeyboard onIPhones={liftsFooter}>
    <ScrollView
      // An iPhone scrolls by itself, and only as far as the field needs.
      automaticallyAdjustKeyboardInsets={!liftsFooter}
      flex={1}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...scroll}
    />
    {footer}
  </AboveKeyboard>
);
