// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { Text } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { Root } from "vornix/core/root";
import { StoreProvider } from "vornix/core/use-store";
import { PlatformType } from "vornix/foundation/platform-type";
import { FlatListWithArrows } from "./flat-list-with-arrows";
import { FlatListWithGradients } from "./flat-list-with-gradients";
import { ScrollToTop } from "./scroll-to-top";

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const store = {
  platformUtil: { PLATFORM_TYPE: PlatformType.APP },
  user: { analyticsModel: { dispatchTrackableEventForApp: vi.fn() } },
};
const draw = (content: ReactNode) =>
  render(<StoreProvider store={store as unknown as Root}>{content}</StoreProvider>);

const row = {
  data: ["Soups", "Pasta"],
  horizontal: true,
  keyExtractor: (name: string) => name,
  renderItem: ({ item }: { item: string }) => <Text>{item}</Text>,
  testID: "row",
};

type LaidOut = HTMLElement & { __reactLayoutHandler?: (event: object) => void };

/** Sets an element's width, because jsdom has no layout. */
function layOut(element: Element | null | undefined, width: number) {
  const layout = { x: 0, y: 0, width, height: 44 };
  act(() => (element as LaidOut).__reactLayoutHandler?.({ nativeEvent: { layout } }));
}

function scrollTo(list: HTMLElement, offset: number, sizes = { width: 300, content: 1000 }) {
  Object.defineProperties(list, {
    offsetWidth: { configurable: true, value: sizes.width },
    scrollWidth: { configurable: true, value: sizes.content },
  });
  list.scrollLeft = offset;
  fireEvent.scroll(list);
  act(() => vi.runAllTimers());
}

const arrows = () =>
  ["Scroll left", "Scroll right"].map((name) => screen.queryByRole("button", { name }) !== null);

test("arrows follow a row whose content changes, and the callback is called once for each change", () => {
  const setRednerCaret = vi.fn();
  draw(<FlatListWithArrows {...row} setRednerCaret={setRednerCaret} />);
  const list = screen.getByTestId("row");
  layOut(list.parentElement, 300);
  const told = [200, 500, 800, 100, 900].map((content) => {
    layOut(list.firstElementChild, content);
    return [content, ...arrows(), setRednerCaret.mock.lastCall?.[0]];
  });
  expect(told).toEqual([
    [200, false, false, false],
    [500, false, true, true],
    [800, false, true, true],
    [100, false, false, false],
    [900, false, true, true],
  ]);
  expect(setRednerCaret).toHaveBeenCalledTimes(4);
});

test("an arrow scrolls the row from its current position, and is tracked", () => {
  const onScroll = vi.fn();
  draw(<FlatListWithArrows {...row} onScroll={onScroll} />);
  const list = screen.getByTestId("row");
  const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
  scrollTo(list, 300);
  expect(onScroll).toHaveBeenCalled();
  press("Scroll right");
  expect(list.scrollLeft).toBe(460);
  expect(store.user.analyticsModel.dispatchTrackableEventForApp).toHaveBeenCalledWith(
    "flat list with arrows | right arrow",
  );
  scrollTo(list, 100);
  press("Scroll left");
  expect(list.scrollLeft).toBe(0);
  scrollTo(list, 700);
  expect(arrows()).toEqual([true, false]);
});

test("a row fades out at each end where more items are hidden", () => {
  draw(<FlatListWithGradients {...row} />);
  const list = screen.getByTestId("row");
  const fades = () =>
    ["left-fade", "right-fade"].map(
      (name) => getComputedStyle(screen.getByTestId(name)).opacity === "1",
    );
  expect(fades()).toEqual([false, true]);
  scrollTo(list, 1);
  expect(fades()).toEqual([true, true]);
  scrollTo(list, 700);
  expect(fades()).toEqual([true, false]);
});

test('"Back to Top" calls the caller\'s function, or else scrolls the container', () => {
  const scroll = vi.fn();
  const press = () => fireEvent.click(screen.getByRole("button", { name: /Back to Top/ }));
  const { unmount } = draw(<ScrollToTop containerRef={{ current: { scrollTo: scroll } }} />);
  press();
  expect(scroll.mock.calls).toEqual([[expect.objectContaining({ animated: true, y: 0 })]]);
  unmount();
  const own = vi.fn();
  draw(<ScrollToTop containerRef={{ current: { scrollTo: scroll } }} scrollToTopFunction={own} />);
  press();
  expect(own).toHaveBeenCalledOnce();
  expect(scroll).toHaveBeenCalledOnce();
});
