// @vitest-environment jsdom
import { NavigationContext } from "@react-navigation/native";
import { act, fireEvent, screen } from "@testing-library/react";
import { type ReactNode, useImperativeHandle } from "react";
import { expect, test, vi } from "vitest";
import { Text } from "vornix/ui/elements/text";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { BottomSheetModalWrapper } from "./bottom-sheet-modal-wrapper";
import { BottomSheetWrapper } from "./bottom-sheet-wrapper";

/** The real sheet waits for its layout, which jsdom doesn't compute. */
vi.mock("@gorhom/bottom-sheet", () => {
  interface Sheet {
    children: ReactNode;
    onClose?: () => void;
    ref?: React.Ref<object>;
  }
  function BottomSheet({ children, onClose, ref }: Sheet) {
    useImperativeHandle(ref, () => ({ close: () => onClose?.() }));
    return children;
  }
  const BottomSheetView = ({ children }: Sheet) => children;
  return { default: BottomSheet, BottomSheetView, BottomSheetHandle: () => null };
});
vi.mock("react-native-reanimated", () => ({ ReduceMotion: {}, useReducedMotion: () => false }));

const title = <Text>Title</Text>;
const tabs = <Text>Nearby</Text>;
const content = <Text>Content</Text>;

test("a sheet with snap points shows its title in the root stack, and elsewhere the tabs", () => {
  const beside = (...routeNames: string[]) => (
    <NavigationContext value={{ getState: () => ({ routeNames }) } as never}>
      <BottomSheetWrapper
        renderContent={content}
        searchTabs={tabs}
        snapPoints={[100]}
        title={title}
      />
    </NavigationContext>
  );
  const { rerender } = renderWidget(beside("Home"));
  expect([screen.queryByText("Title"), screen.queryByText("Nearby")]).toEqual([
    null,
    expect.anything(),
  ]);
  rerender(beside("Home", "LocationChangeOverlay"));
  expect([screen.queryByText("Title"), screen.queryByText("Nearby")]).toEqual([
    expect.anything(),
    null,
  ]);
});

test("a modal sheet opens and closes by its refs; the backdrop closes it only if it is as tall as its content", () => {
  const [present, close] = [{ current: () => {} }, { current: () => {} }];
  const sheet = (respectContentHeight: boolean) => (
    <BottomSheetModalWrapper
      closeModalRef={close}
      presentModalRef={present}
      renderContent={content}
      respectContentHeight={respectContentHeight}
      snapPoints={[100]}
    />
  );
  const isOpen = () => screen.queryByText("Content") !== null;
  const { rerender } = renderWidget(sheet(false));
  expect(isOpen()).toBe(false);
  act(() => present.current());
  fireEvent.click(screen.getByTestId("backdrop"));
  expect(isOpen()).toBe(true);
  act(() => close.current());
  expect(isOpen()).toBe(false);

  rerender(sheet(true));
  act(() => present.current());
  fireEvent.click(screen.getByTestId("backdrop"));
  expect(isOpen()).toBe(false);
});
