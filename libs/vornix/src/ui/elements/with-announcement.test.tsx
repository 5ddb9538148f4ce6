// @vitest-environment jsdom
import { cleanup, render } from "@testing-library/react";
import { AccessibilityInfo, Platform } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
import { Box } from "./box";
import { Pressable } from "./pressable";
import { Text } from "./text";

const system = Platform.OS;
afterEach(() => {
  cleanup();
  Platform.OS = system;
});

function Page({ error, count }: { error: string; count: number }) {
  const [title, hint] = ["Sorry", "Try again"];
  return (
    <Box>
      <Text accessibilityLiveRegion="polite">{error}</Text>
      <Text accessibilityLiveRegion="polite">{count}</Text>
      <Text accessibilityLiveRegion="none">{error}</Text>
      <Pressable accessibilityLiveRegion="assertive">
        <Text>{title}</Text>
        <Text>{error && hint}</Text>
      </Pressable>
      <Box accessibilityLiveRegion="polite">{error}</Box>
    </Box>
  );
}

test.each([
  ["ios", [["Sorry"], ["No table", "Sorry Try again", "No table"], [], ["2"]]],
  ["android", [[], [], [], []]],
] as const)(
  "on iPhones only, the app announces each change of a live region once: %s",
  (os, said) => {
    Platform.OS = os;
    const announce = vi.fn();
    AccessibilityInfo.announceForAccessibilityWithOptions = announce;
    const { rerender } = render(null);
    const pages = [
      { error: "", count: 1 },
      { error: "No table", count: 1 },
      { error: "No table", count: 1 },
      { error: "No table", count: 2 },
    ];
    const heard = pages.map((page) => {
      announce.mockClear();
      rerender(<Page {...page} />);
      return announce.mock.calls.map(([words]) => words);
    });
    expect(heard).toEqual(said);
  },
);
