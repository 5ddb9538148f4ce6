// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { expect, test, vi } from "vitest";
import { WineLocker } from "vornix/features/wine/locker/wine-locker";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { GiftWineScreen } from "./gift-wine";

// Renders all steps at once.
vi.mock("@react-navigation/material-top-tabs", () => ({
  createMaterialTopTabNavigator: () => ({
    Navigator: ({ children }: { children: ReactNode }) => children,
    Screen: ({ children }: { children: (tab: object) => ReactNode }) => children({}),
  }),
}));
vi.mock("vornix/features/wine/gift-a-wine/view/add-message", () => ({
  AddMessage: ({ onSent }: { onSent: () => void }) => (
    <button aria-label="Send" onClick={onSent} type="button" />
  ),
}));

test("replaces the form with the confirmation even if another screen covers it", () => {
  const { store, rerender } = renderWidget(null);
  store.wineLocker = new WineLocker(store);
  const replace = vi.fn();
  const navigation = { isFocused: () => false, replace } as never;
  rerender(<GiftWineScreen navigation={navigation} route={{}} />);
  fireEvent.click(screen.getByRole("button", { name: "Send" }));
  expect(replace).toHaveBeenCalledWith("WineGiftConfirmation");
});
