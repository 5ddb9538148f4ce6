// @vitest-environment jsdom
import { renderHook } from "@testing-library/react";
import type { ReactNode } from "react";
import { expect, test } from "vitest";
import "../elements/button";
import { ThemeProvider } from "./theme-provider";
import type { Theme } from "./theme-types";
import { useToken } from "./use-token";

/**
 * Shared by the theme and the expected value in the table below.
 */
const slot = { p: 2 };
/**
 * `accent` names another token, so reading it must follow the reference to the literal.
 * `errorRadius` is a number among the colours and must come back as it is.
 */
const theme: Theme = {
  colors: { primary: { 100: "#A2402A" }, accent: "primary.100", errorRadius: 8 },
  components: { Text: { variants: { slot, radius: 6 } } },
  fonts: { body: "Now" },
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <ThemeProvider platform="ios" theme={theme}>
    {children}
  </ThemeProvider>
);

// "white" and the radius "md" aren't in this theme, so they come from defaults. The "constructor"
// row makes sure that names inherited from `Object.prototype` don't count as tokens. The theme has
// no Button either: its size comes from the defaults of the element kind, for which the button
// module is imported above.
test.each<[path: string, name: string | string[], value: unknown]>([
  ["colors", "accent", "#A2402A"],
  ["colors", ["primary.100", "errorRadius", "white"], ["#A2402A", 8, "#FFFFFF"]],
  ["colors", "noSuchToken", undefined],
  ["fonts", "body", "Now"],
  ["radii", "md", 8],
  ["components.Text.variants", "slot", slot],
  ["components.Text.variants", "radius", 6],
  ["components.Text.variants", "constructor", undefined],
  ["components.Menu.variants", "slot", undefined],
  ["components.Button.sizes", "lg", expect.objectContaining({ _text: { fontSize: "md" } })],
])("useToken(%j, %j) returns %j", (path, name, value) => {
  // The cast only satisfies the overloads; a list still reaches the hook as a list.
  const { result } = renderHook(() => useToken<unknown>(path, name as string), { wrapper });
  expect(result.current).toEqual(value);
});

test("a missing token returns the fallback", () => {
  const fallback = {};
  // Without the wrapper, the hook reads the context's default kit.
  const { result } = renderHook(() => useToken("components.Text.variants", "none", fallback));
  expect(result.current).toBe(fallback);
});
