// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { createContext, use, useState } from "react";
import { Pressable, Text, TextInput, View } from "react-native";
import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import { CarriedContexts } from "./carried-contexts";
import { Overlay } from "./overlay";
import { OverlayHost } from "./overlay-host";

afterEach(cleanup);

const shownTexts = () =>
  Array.from(document.querySelectorAll("[data-testid=text]"), (node) => node.textContent);

const Label = ({ text }: { text: string }) => <Text testID="text">{text}</Text>;

function ScreenWithDialog() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => setIsOpen(true)} />
      <Overlay isOpen={isOpen} onBack={() => setIsOpen(false)}>
        <View role="dialog" tabIndex={-1}>
          <TextInput accessibilityLabel="Name" />
        </View>
      </Overlay>
    </>
  );
}

/** Simulates a browser's inert elements: they can't be focused, but keep a focus that they have. */
function simulateInert() {
  const { focus } = HTMLElement.prototype;
  vi.spyOn(HTMLElement.prototype, "focus").mockImplementation(function (this: HTMLElement) {
    if (!this.closest("[inert]")) focus.call(this);
  });
  Object.defineProperty(HTMLElement.prototype, "inert", {
    configurable: true,
    set(this: HTMLElement, isInert: boolean) {
      this.toggleAttribute("inert", isInert);
    },
  });
  onTestFinished(() => {
    vi.restoreAllMocks();
    Reflect.deleteProperty(HTMLElement.prototype, "inert");
  });
}

const Route = createContext("none");
const carriedContexts = [Route] as unknown as readonly React.Context<never>[];
const IsInFront = createContext(true);
const useIsInFront = () => use(IsInFront);
const RouteName = () => <Label text={use(Route)} />;

test("layers keep their order whichever opens first, and a sheet opened from a dialog is above it", () => {
  const draw = (isSheetOpen: boolean) => (
    <OverlayHost>
      <Overlay isOpen layer="dialog">
        <Label text="error" />
        <Overlay isOpen>
          <Label text="picker in the error" />
        </Overlay>
      </Overlay>
      <Overlay isOpen layer="busy">
        <Label text="veil" />
      </Overlay>
      <Overlay isOpen={isSheetOpen}>
        <Label text="late sheet" />
      </Overlay>
      <Overlay isOpen>
        <Label text="sheet" />
      </Overlay>
    </OverlayHost>
  );
  const { rerender } = render(draw(false));
  rerender(draw(true));
  expect(shownTexts()).toEqual(["sheet", "late sheet", "veil", "error", "picker in the error"]);
});

test("a screen's overlay is hidden while another screen covers it", () => {
  const draw = (isInFront: boolean) => (
    <OverlayHost>
      <CarriedContexts contexts={carriedContexts} useIsInFront={useIsInFront}>
        <IsInFront value={isInFront}>
          <Overlay isOpen>
            <TextInput />
          </Overlay>
        </IsInFront>
      </CarriedContexts>
      <Pressable accessibilityRole="button" />
    </OverlayHost>
  );
  const { rerender } = render(draw(true));
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "Typed" } });
  expect(screen.queryByRole("button")).toBeNull();
  rerender(draw(false));
  expect(screen.queryByRole("textbox")).toBeNull();
  expect(screen.getByRole("button")).toBeTruthy();
  rerender(draw(true));
  expect(screen.getByRole("textbox")).toHaveProperty("value", "Typed");
});

test("the back action reaches the top overlay only, even if that has no handler", () => {
  const closeSheet = vi.fn();
  const closeModal = vi.fn();
  const draw = (isVeilOpen: boolean) => (
    <OverlayHost>
      <Overlay isOpen onBack={closeSheet}>
        <Label text="sheet" />
      </Overlay>
      <Overlay isOpen onBack={closeModal}>
        <TextInput accessibilityLabel="Note" />
      </Overlay>
      <Overlay isOpen={isVeilOpen} layer="busy">
        <Label text="veil" />
      </Overlay>
    </OverlayHost>
  );
  const { rerender } = render(draw(true));
  fireEvent.keyDown(document, { key: "Escape" });
  expect(closeModal).not.toHaveBeenCalled();
  rerender(draw(false));
  fireEvent.keyDown(screen.getByLabelText("Note"), { key: "Escape" });
  expect(closeModal).toHaveBeenCalledOnce();
  expect(closeSheet).not.toHaveBeenCalled();
});

test("focus moves into an overlay and back, and the screen is inert meanwhile", () => {
  render(
    <OverlayHost>
      <ScreenWithDialog />
    </OverlayHost>,
  );
  const button = screen.getByRole("button");
  act(() => button.focus());
  fireEvent.click(button);
  expect(document.activeElement).toBe(screen.getByRole("dialog"));
  expect(screen.queryByRole("button")).toBeNull();
  fireEvent.keyDown(document, { key: "Escape" });
  expect(screen.queryByRole("dialog")).toBeNull();
  expect(document.activeElement).toBe(screen.getByRole("button"));
});

test("focus is restored if a dialog and the busy spinner above it close within one frame", () => {
  simulateInert();
  const draw = (isDialogOpen: boolean, isBusy: boolean) => (
    <OverlayHost>
      <Pressable accessibilityRole="button" />
      <Overlay isOpen={isDialogOpen}>
        <Pressable accessibilityRole="link" />
      </Overlay>
      <Overlay isOpen={isBusy} layer="busy">
        <Label text="veil" />
      </Overlay>
    </OverlayHost>
  );
  const { rerender } = render(draw(false, false));
  const button = screen.getByRole("button");
  act(() => button.focus());
  rerender(draw(true, false));
  act(() => screen.getByRole("link").focus());
  rerender(draw(true, true));
  rerender(draw(false, false));
  expect(document.activeElement).toBe(button);
});

test("under the busy spinner, a guest can go on typing but can't press anything", () => {
  const draw = (isBusy: boolean) => (
    <OverlayHost>
      <TextInput accessibilityLabel="Name" />
      <TextInput accessibilityLabel="Town" />
      <Pressable accessibilityRole="button" />
      <Overlay isOpen={isBusy} layer="busy">
        <Label text="veil" />
      </Overlay>
    </OverlayHost>
  );
  const { rerender } = render(draw(false));
  const [name, town] = screen.getAllByRole("textbox");
  const button = screen.getByRole("button");
  const isInert = () => button.parentElement?.inert;
  act(() => name?.focus());
  rerender(draw(true));
  expect(isInert()).toBe(false);
  act(() => town?.focus());
  expect(isInert()).toBe(false);
  act(() => button.focus());
  expect(isInert()).toBe(true);
  rerender(draw(false));
  expect(isInert()).toBe(false);
});

test("an overlay keeps the carried contexts of the place that opened it", () => {
  render(
    <OverlayHost>
      <CarriedContexts contexts={carriedContexts}>
        <Route value="Cart">
          <Overlay isOpen>
            <RouteName />
          </Overlay>
        </Route>
      </CarriedContexts>
    </OverlayHost>,
  );
  expect(shownTexts()).toEqual(["Cart"]);
});

let isMenuBroken = false;
function Menu() {
  if (isMenuBroken) throw new Error("No menu");
  return <Label text="menu" />;
}

test("a failed overlay keeps the screen, and can be retried or closed", () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  onTestFinished(() => void vi.restoreAllMocks());
  const close = vi.fn();
  const draw = (isOpen: boolean) => (
    <OverlayHost>
      <Label text="screen" />
      <Overlay isOpen={isOpen} onBack={close}>
        <Menu />
      </Overlay>
    </OverlayHost>
  );
  isMenuBroken = true;
  const { rerender } = render(draw(true));
  isMenuBroken = false;
  fireEvent.click(screen.getByText("Try again"));
  expect(shownTexts()).toEqual(["screen", "menu"]);

  isMenuBroken = true;
  rerender(draw(true));
  fireEvent.click(screen.getByRole("button", { name: "Close" }));
  expect(close).toHaveBeenCalledOnce();
  expect(screen.queryByRole("dialog")).toBeNull();
  expect(shownTexts()).toEqual(["screen"]);
});
