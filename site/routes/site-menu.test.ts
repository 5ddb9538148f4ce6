// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { siteMenu } from "vornix/features/header/web/site-menu";
import { findPage, sortPages } from "../router/find-page";

vi.mock("../environment", () => ({ conceptCode: "A38", locale: "en_US" }));
const { features } = await import("./features");

const labels = (...menu: Parameters<typeof siteMenu>) =>
  siteMenu(...menu).flatMap(({ links }) => links.map(({ label }) => label));

test("each link of a brand's menu has a page", () => {
  const pages = sortPages(features.map(({ routes }) => routes));
  for (const { path } of siteMenu("A38").flatMap(({ links }) => links)) {
    expect(findPage(pages, new URL(path, "http://a38.localhost")), path).toHaveProperty("page");
  }
});

test("the menu's links depend on the brand, its settings and the guest", () => {
  expect(labels("A38")).toEqual(expect.arrayContaining(["Catering", "Group Dining", "Live Music"]));
  expect(labels("QN")).not.toContain("Catering");
  const configs = { reservationEnabled: "true", isLiveMusicEnabled: "false" };
  const known = labels("PQ", { configs }, { waitlistPath: "/wait-list", isSignedOut: true });
  expect(known).toEqual(expect.arrayContaining(["Reservations", "Waitlist", "Log In"]));
  for (const absent of ["Live Music", "Private Dining", "Help", "Catering", "Pay Your Check"]) {
    expect(known).not.toContain(absent);
  }
  expect(labels("PQ", { configs: { contactusEnableFaq: "TRUE" } })).toContain("Help");
});
