// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { timeOfOrder, until } from "vornix/features/ordering/testing/open-menu-list";
import { renderOnSite } from "./testing/render-on-site";
import { TimeSidebar } from "./time-sidebar";

const press = (name: string | RegExp) => fireEvent.click(screen.getByLabelText(name));

test("the order can be moved to another day and time, but not to a disabled day", async () => {
  const { store } = await renderOnSite(<TimeSidebar />, {
    hasOrder: true,
    prepare({ orderSettingsModel }) {
      orderSettingsModel.showTimeSidebar = true;
    },
  });
  fireEvent.click(await screen.findByText("Scheduled"));
  act(() => store.timeModel.setCanCheckoutWithTodaysDate(false));
  press("Date, Today, May 01");
  expect(screen.getByLabelText("Friday, May 1, 2026").ariaDisabled).toBe("true");
  press("Sunday, May 3, 2026");
  await screen.findByLabelText("Date, Sun, May 03");
  press(/^Time/);
  fireEvent.click(await screen.findByText("7:30 PM"));
  fireEvent.click(screen.getByText("Confirm"));
  await until(() => expect(timeOfOrder(store)).toBe("Sun 7:30 PM"));
});
