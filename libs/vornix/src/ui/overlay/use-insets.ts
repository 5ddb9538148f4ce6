import { use } from "react";
import { type EdgeInsets, SafeAreaInsetsContext } from "react-native-safe-area-context";

const none: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the system covers at the screen's edges; nothing where no one measured it. */
export const useInsets = (): EdgeInsets => use(SafeAreaInsetsContext) ?? none;
