// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { View } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Root } from "vornix/core/root";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { StoreProvider } from "vornix/core/use-store";
import { Logger } from "vornix/foundation/logger";
import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { isActivePath } from "./link-comp";
import { TrackComp } from "./track-comp";

afterEach(cleanup);

const labels = ["Add", "Remove", "Inside"];
let events: string[];
let store: Root;

beforeEach(() => {
  events = [];
  store = new Root(createMemoryPlatform().platform);
  const { analyticsModel } = store.user;
  vi.spyOn(analyticsModel, "dispatchTrackableEventForApp").mockImplementation((info) => {
    events.push(`report ${info}`);
  });
});

const press = (label: string) => fireEvent.click(screen.getByText(label));

function show() {
  const act = (name: string) => (event: unknown) => events.push(`${name} ${typeof event}`);
  render(
    <StoreProvider store={store}>
      <TrackComp dataLinkInfo="cart | quantity">
        {labels.slice(0, 2).map((label) => (
          <Button key={label} onPress={act(label)}>
            {label}
          </Button>
        ))}
        <View>
          <Button onPress={act(labels[2])}>{labels[2]}</Button>
        </View>
        <Text>Two left</Text>
      </TrackComp>
    </StoreProvider>,
  );
}

test("only controls directly inside are reported, each before its own action", () => {
  show();
  for (const label of labels) press(label);
  expect(events).toEqual([
    "report cart | quantity",
    "Add object",
    "report cart | quantity",
    "Remove object",
    "Inside object",
  ]);
  expect(screen.getByText("Two left")).toBeTruthy();
});

test("a press still works if its report fails", () => {
  vi.spyOn(store.user.analyticsModel, "dispatchTrackableEventForApp").mockImplementation(() => {
    throw new Error("offline");
  });
  const log = vi.spyOn(Logger, "log");
  show();
  press("Add");
  expect(events).toEqual(["Add object"]);
  expect(log.mock.calls[0][0]).toContain("Error in Trackable.handleTrackableEventForApp:");
});

test.each([
  ["/menu", "/menu", false, true],
  ["/menu/soups", "/menu", false, false],
  ["/menu/soups", "/menu", true, true],
  ["/menu/", "/menu", false, false],
  ["", "", true, false],
])("on %j a link to %j (prefix: %s) is active: %s", (path, href, isPrefixMatch, isActive) => {
  expect(isActivePath(path, href, isPrefixMatch)).toBe(isActive);
});
