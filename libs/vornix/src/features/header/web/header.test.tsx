// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import type { Root } from "vornix/core/root";
import { StoreProvider } from "vornix/core/use-store";
import { renderOnSite } from "vornix/features/cart/web/testing/render-on-site";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { Header } from "./header";
import type { HeaderProps } from "./header-props";
import { specialHeader } from "./special-header";

const joinWaitlist = specialHeader({ showJoinWaitListHeader: true }, true);

test.each<[HeaderProps, isMobile: boolean, same: HeaderProps | null]>([
  [{ showMobilePayHeader: true, isPrivateDiningPage: true }, true, { showMobilePayHeader: true }],
  [{ isPrivateDiningPage: true }, true, { showJoinWaitListHeader: true }],
  [{ showConfirmReservationHeader: true }, false, { showJoinWaitListHeader: true }],
  [{ hideLinks: true, isDineInLinks: true }, true, null],
])("the flags %j (narrow: %s) select the header of %j", (flags, isMobile, same) => {
  expect(specialHeader(flags, isMobile)).toBe(same && specialHeader(same, isMobile));
  expect(specialHeader({ showConfirmReservationHeader: true }, true)).not.toBe(joinWaitlist);
});

test.each([
  ["", /^\/locations\/webahead\/m-join-wait-list\?restID=./],
  ["17", /^\/wait-list\/confirmation$/],
])("with the stored waitlist id %j, the waitlist link opens %s", async (place, path) => {
  const { root } = await renderOnSite(<Header />, {
    prepare(store) {
      store.cartItemCount = 3;
      void store.rootStore.platformUtil.saveInLocalStorage("WAITLIST_ID", place);
    },
  });
  fireEvent.click(screen.getByRole("button", { name: "Links" }));
  const link = await screen.findByRole("link", { name: "Waitlist" });
  await vi.waitFor(() => expect(link.getAttribute("href")).toMatch(path));
  expect(await root.platformUtil.getFromSessionStorage("CART_ITEM_COUNT")).toBe("3");
});

test("a menu that was opened before the stores have loaded stays open afterwards", async () => {
  const draw = (store: Root | null) => (
    <OverlayHost>
      <StoreProvider store={store}>
        <Header />
      </StoreProvider>
    </OverlayHost>
  );
  const { root, view } = await renderOnSite(null);
  view.rerender(draw(null));
  fireEvent.click(screen.getByRole("button", { name: "Links" }));
  const link = screen.getByRole("link", { name: "Happy Hour" });
  view.rerender(draw(root));
  await screen.findByRole("link", { name: "Waitlist" });
  expect(link.isConnected).toBe(true);
});
