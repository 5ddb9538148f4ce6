import { afterEach, expect, test, vi } from "vitest";
import type { SiteRouter } from "../router/site-router";
import { siteNavigation } from "./site-navigation";

afterEach(() => vi.unstubAllGlobals());

test("addresses that would run code aren't opened", async () => {
  const [assign, open] = [vi.fn(), vi.fn()];
  vi.stubGlobal("location", { assign });
  vi.stubGlobal("navigator", {});
  vi.stubGlobal("window", { open });
  const { goToURL, openLink, redirectToURL } = siteNavigation({} as SiteRouter);

  for (const address of ["javascript:alert(1)", " JavaScript:alert(1)", "data:text/html,hello"]) {
    expect(await openLink(address)).toBe(false);
    redirectToURL(address);
    goToURL(address);
  }
  expect(assign).not.toHaveBeenCalled();

  await openLink("tel:4075550142");
  await openLink("https://courier.example.com/1");
  redirectToURL("/menu");
  expect(assign.mock.calls).toEqual([["tel:4075550142"], ["/menu"]]);
  expect(open).toHaveBeenCalledOnce();
});
