// @vitest-environment jsdom
import { cleanup, render, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { EarlySettings } from "vornix/features/header/web/use-site-settings";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { BrandFooter } from "./brand-footer";

const links = () => screen.queryAllByRole("link").map((link) => link.textContent);

test.each<[string, AppAttributes["configs"], string[]]>([
  [
    "help and careers",
    { contactusEnableFaq: "True", globalBannerCareersUrl: "/careers" },
    ["Help", "Careers"],
  ],
  ["neither help nor careers", { contactusEnableFaq: "false" }, []],
])(
  "for a brand that has %s, the footer has the matching links without stores",
  (_, configs, own) => {
    render(
      <EarlySettings value={{ configs }}>
        <BrandFooter />
      </EarlySettings>,
    );
    expect(links()).toEqual(["Terms", "Privacy Notice", ...own]);
    cleanup();
  },
);

test("the app's screens have no footer", () => {
  const { container } = renderWidget(<BrandFooter />);
  expect(container.textContent).toBe("");
});
