// @vitest-environment jsdom
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { Text } from "vornix/ui/elements/text";
import { renderWidget } from "../testing/render-widget";
import { LongList } from "./long-list";

const rows = ["Merlot"];
const list = (button: string) => (
  <LongList
    data={rows}
    estimatedItemSize={50}
    keyExtractor={(row) => row}
    renderItem={({ item }) => <Text>{`${item}: ${button}`}</Text>}
  />
);

// A list without a height renders no rows.
Element.prototype.getBoundingClientRect = () => new DOMRect(0, 0, 390, 800);

test("rows render again if `renderItem` has changed", async () => {
  const { rerender } = renderWidget(list("gift"));
  await screen.findByText("Merlot: gift");
  rerender(list("add"));
  await screen.findByText("Merlot: add");
  expect(screen.queryByText("Merlot: gift")).toBeNull();
});
