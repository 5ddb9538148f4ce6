// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { renderWidget } from "../testing/render-widget";
import { JoinWaitlistHeader } from "./join-waitlist-header";

const navigation = { goBack: vi.fn() };
const header = <JoinWaitlistHeader heading="Join Waitlist" navigation={navigation} />;

test.each([
  [false, 1],
  [true, 0],
])("logging in offers biometrics only once (shown before: %s)", async (wasShown, offers) => {
  const saveInLocalStorage = vi.fn(async () => {});
  const isBiometricsPromptShown = vi.fn(async () => wasShown);
  const { store } = renderWidget(header, { isBiometricsPromptShown, saveInLocalStorage });
  vi.spyOn(store.user, "doLogin").mockImplementation(async () => {
    vi.spyOn(store.user, "isLoggedIn", "get").mockReturnValue(true);
  });
  fireEvent.click(screen.getByText("Login"));
  await vi.waitFor(() => expect(isBiometricsPromptShown).toHaveBeenCalledOnce());
  await new Promise((resolve) => setTimeout(resolve));
  expect(saveInLocalStorage).toHaveBeenCalledTimes(offers);
});
