// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Component, type ReactNode, useState } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { lazyComponent } from "./lazy-component";

// Without `cleanup`, a role query in the next test could also find elements that an earlier test
// rendered.
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

/**
 * The count lives only in this component's state, so it shows whether React kept the instance or
 * mounted a new one.
 */
function Presses(_: { route?: object }) {
  const [count, setCount] = useState(0);
  return (
    <button onClick={() => setCount(count + 1)} type="button">
      {count}
    </button>
  );
}

const Skeleton = () => <progress />;

test.each([
  [true, "0"],
  [false, "1"],
])(
  "new parameters reset a screen only if `resetsOnNewParams` is set (%s)",
  async (resetsOnNewParams, left) => {
    const Screen = lazyComponent(async () => Presses, { Skeleton, resetsOnNewParams });
    // Kept in a constant because parameters are compared by identity. The first rerender passes a
    // new `route` with the same `params`, so the count stays at 1. The second passes a new object,
    // which raises the opening from 0 to 1. As a `key`, that remounts the screen and shows 0;
    // without the key, 1 remains.
    const params = { restaurantNumber: 1 };
    const { rerender } = render(<Screen route={{ params }} />);
    expect(screen.getByRole("progressbar")).toBeTruthy();
    fireEvent.click(await screen.findByRole("button"));
    rerender(<Screen route={{ params }} />);
    expect(screen.getByRole("button").textContent).toBe("1");
    rerender(<Screen route={{ params: { restaurantNumber: 2 } }} />);
    expect(screen.getByRole("button").textContent).toBe(left);
  },
);

class Boundary extends Component<{ children: ReactNode }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override render = () => (this.state.hasFailed ? <hr /> : this.props.children);
}

test("a screen whose code failed to load tries again when it is opened again", async () => {
  // React also reports errors that a boundary catches to the console, which would clutter the
  // test's output.
  vi.spyOn(console, "error").mockImplementation(() => {});
  const load = vi.fn(async () => Presses).mockRejectedValueOnce(new Error("Offline"));
  const Screen = lazyComponent(load);
  const open = () =>
    render(
      <Boundary>
        <Screen />
      </Boundary>,
    );
  const { unmount } = open();
  expect(await screen.findByRole("separator")).toBeTruthy();
  // Unmounting discards both the boundary's `hasFailed` and the stored failure. The second mount
  // starts fresh and, as no component has been loaded yet, asks for the code again.
  unmount();
  open();
  expect(await screen.findByRole("button")).toBeTruthy();
});
