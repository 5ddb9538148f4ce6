import { type ReactNode, useEffect, useRef } from "react";
import { AccessibilityInfo, Platform } from "react-native";
import type { KitElement } from "../style/kit";
import { wordsOf } from "./words-of";

/**
 * Lets a live region say its words, as Android and browsers do by themselves: iPhones don't know
 * such regions. All other elements keep their children as they are.
 */
export function withVoice(
  children: ReactNode,
  { accessibilityLiveRegion: region }: KitElement<unknown>["native"],
): ReactNode {
  if (Platform.OS !== "ios" || !region || region === "none") return children;
  return (
    <>
      {children}
      <Voice words={wordsOf(children)} />
    </>
  );
}

function Voice({ words }: { words: string }) {
  // A mere number, such as how many of a dish, is no news before it changes.
  const known = useRef(/\D/.test(words) ? "" : words);
  useEffect(() => {
    if (words === known.current) return;
    known.current = words;
    if (words) AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, [words]);
  return null;
}
