// @vitest-environment jsdom
import { act, screen } from "@testing-library/react";
import { Text } from "react-native";
import { expect, test } from "vitest";
import { renderWidget } from "../testing/render-widget";
import { BrandBgImage } from "./brand-bg-image";
import { BrandImage } from "./brand-image";

test.each([
  ["hero-image", undefined, true],
  ["hero-image@2x", "pq", true],
  ["hero-image", "ZZ", false],
  ["no-such-picture", "PQ", false],
  ["@2x", "PQ", false],
  ["constructor", "PQ", false],
])("the picture %j of the brand %j is shown: %j", (fileName, styleCode, isDrawn) => {
  const { store } = renderWidget(<BrandImage fileName={fileName} />);
  // The code changes after the first render, so this also needs the widget to observe the store.
  act(() => {
    store.styleCode = styleCode;
  });
  // The image's name is its `alt`, which defaults to the file name with its suffix.
  expect(screen.queryAllByRole("img", { name: fileName }).length > 0).toBe(isDrawn);
});

test("a background without its picture hides its content as well", () => {
  const content = <Text>Gratuity</Text>;
  const { rerender } = renderWidget(
    <BrandBgImage fileName="gratuity-texture">{content}</BrandBgImage>,
  );
  expect(screen.queryByText("Gratuity")).not.toBeNull();
  // Unlike `BrandImage`, the background looks up the name with its suffix, so it finds nothing.
  rerender(<BrandBgImage fileName="gratuity-texture@2x">{content}</BrandBgImage>);
  expect(screen.queryByText("Gratuity")).toBeNull();
});
