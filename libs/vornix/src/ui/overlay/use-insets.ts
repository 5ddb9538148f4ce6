import { use } from "react";
import { type EdgeInsets, SafeAreaInsetsContext } from "react-native-safe-area-context";

const none: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** Returns the safe area's insets, or zeros without a provider. */
export const useInsets = (): EdgeInsets => use(SafeAreaInsetsContext) ?? none;
