// @vitest-environment jsdom
import { act, render, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { Text } from "../elements/text";
import { ThemeProvider } from "./theme-provider";

/**
 * jsdom does no layout, so the width has to be set by hand. `configurable` lets a second call
 * redefine the property.
 */
function resizeTo(width: number) {
  Object.defineProperty(document.documentElement, "clientWidth", {
    configurable: true,
    value: width,
  });
  // `act` applies the re-render that the event causes before the test reads any style.
  act(() => window.dispatchEvent(new Event("resize")));
}

test("styles depend on the window's width and the provider's platform", () => {
  const words = "Soup";
  render(
    <ThemeProvider platform="android" theme={{ colors: {} }}>
      <Text _android={{ color: "white" }} _web={{ color: "black" }} opacity={[0.2, 0.4, 0.6]}>
        {words}
      </Text>
    </ThemeProvider>,
  );
  // A function, so that each check reads the element's current style.
  const style = () => getComputedStyle(screen.getByText(words));
  resizeTo(390);
  // 390 still selects the first list entry, and `_android` applies although the test runs in a
  // browser environment.
  expect([style().opacity, style().color]).toEqual(["0.2", "rgb(255, 255, 255)"]);
  resizeTo(800);
  expect(style().opacity).toBe("0.6");
});
