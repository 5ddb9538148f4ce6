import { type ReactNode, useEffect, useRef } from "react";
import { AccessibilityInfo, Platform } from "react-native";
import type { KitElement } from "../style/kit";
import { wordsOf } from "./words-of";

/**
 * Makes iPhones announce changes of a live region, as Android and browsers do by themselves.
 * Returns the children of other elements unchanged.
 */
export function withAnnouncement(
  children: ReactNode,
  { accessibilityLiveRegion: region }: KitElement<unknown>["native"],
): ReactNode {
  if (Platform.OS !== "ios" || !region || region === "none") return children;
  return (
    <>
      {children}
      <Announcement words={wordsOf(children)} />
    </>
  );
}

function Announcement({ words }: { words: string }) {
  // Doesn't announce a number, such as a quantity, until it changes.
  const known = useRef(/\D/.test(words) ? "" : words);
  useEffect(() => {
    if (words === known.current) return;
    known.current = words;
    if (words) AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, [words]);
  return null;
}
