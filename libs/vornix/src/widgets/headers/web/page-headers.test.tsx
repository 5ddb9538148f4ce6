// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { PlatformType } from "vornix/foundation/platform-type";
import { forgetTexts, initi18n } from "vornix/foundation/texts";
import { renderWidget } from "../../testing/render-widget";
import { GlobalMessageBanner } from "./global-message-banner";
import { JoinWaitlistHeader } from "./join-waitlist-header";

afterEach(forgetTexts);
const site = { PLATFORM_TYPE: PlatformType.WEB };

test("the banner greets a guest by name, and shows HTML in the name as text", async () => {
  const welcome = `<b>Hello</b> \${userName}!`;
  const texts = { "header.richtext.welcomeBannerMessage": welcome, "header.label.careers": "Jobs" };
  await initi18n({ appConfigData: texts });
  const { container, rerender, store } = renderWidget(<GlobalMessageBanner />, site);
  expect(container.textContent).toBe("Jobs");
  act(() => {
    store.user.isAuthenticated = true;
    store.user.userProfile = { firstName: "<img src=x> & Co", socialLinkInfo: null };
  });
  expect(container.textContent).toBe("Hello <img src=x> & Co!Jobs");
  await screen.findByText("Hello");
  expect(container.textContent).toBe("Hello <img src=x> & Co!Jobs");
  expect(container.querySelector("img")).toBeNull();

  await initi18n({ appConfigData: { "header.richtext.globalBannerMessage": "Sunday lunch" } });
  rerender(<GlobalMessageBanner key="again" />);
  expect(container.textContent).toBe("Sunday lunchJobs");
});

test.each([
  ["/wait-list", "back"],
  ["/private-dining/gallery", "/private-dining/home"],
  ["/private-dining/home", "/home"],
])("on %s the back arrow goes to %s", (path, way) => {
  const visit = vi.fn();
  renderWidget(<JoinWaitlistHeader isPrivateDiningPage={path.startsWith("/private-dining")} />, {
    ...site,
    getLocationPathName: () => path,
    goBack: () => visit("back"),
    navigateToRoute: visit,
  });
  fireEvent.click(screen.getByRole("button", { name: "Go back" }));
  expect(visit.mock.calls).toEqual([[way]]);
});
