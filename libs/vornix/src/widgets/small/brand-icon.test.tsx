// @vitest-environment jsdom
import { cleanup, render } from "@testing-library/react";
import { renderToStaticMarkup } from "react-dom/server";
import { afterEach, expect, test } from "vitest";
import { BRAND_ASSETS } from "vornix/assets/brand-assets";
import type { Root } from "vornix/core/root";
import { StoreProvider } from "vornix/core/use-store";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { BrandIcon, type BrandIconProps } from "./brand-icon";

afterEach(cleanup);

const theme = {
  components: {
    Image: {
      variants: {
        pin: { height: 24, ml: 2, width: 24 },
        marker: ({ active }: { active?: boolean }) => ({ width: active ? 28 : 20 }),
      },
    },
  },
};

function draw(props: BrandIconProps, styleCode?: string) {
  const store = { styleCode } as Root;
  const { container } = render(
    <StoreProvider store={store}>
      <ThemeProvider platform="ios" theme={theme as never}>
        <BrandIcon {...props} />
      </ThemeProvider>
    </StoreProvider>,
  );
  return container.querySelector("svg");
}
const sizeOf = (icon: SVGSVGElement | null) => icon && [icon.style.width, icon.style.height];

test("an icon's size comes from its variant, else from its props, else is 200 points", () => {
  expect(sizeOf(draw({ iconName: "close" }))).toEqual(["200px", "200px"]);
  expect(sizeOf(draw({ iconName: "close", width: 16, height: "12px" }))).toEqual(["16px", "12px"]);
  const slotted = draw({ iconName: "close", variant: "pin" as never, width: 30 });
  expect(sizeOf(slotted)).toEqual(["24px", "24px"]);
  expect(slotted?.style.marginLeft).toBe("8px");
  expect(sizeOf(draw({ iconName: "close", variant: "marker" as never, active: true }))?.[0]).toBe(
    "28px",
  );
});

test("an icon has the given colour, or else its own", () => {
  const strokeOf = (props: BrandIconProps) =>
    draw(props)?.querySelector("path")?.getAttribute("stroke");
  expect(strokeOf({ iconName: "close", fill: "#123456" })).toBe("#123456");
  expect(strokeOf({ iconName: "close", fill: "#123456", style: { opacity: 0.5 } })).toBe("#123456");
  expect(strokeOf({ iconName: "back-arrow-white" })).toBe("#FFFFFF");
});

test("an icon that the current brand lacks isn't rendered", () => {
  for (const styleCode of [undefined, "", "pq", "PQ"])
    expect(draw({ iconName: "close" }, styleCode)).not.toBeNull();
  expect(draw({ iconName: "close" }, "ZZ")).toBeNull();
  expect(draw({ iconName: "no-such-icon" as never })).toBeNull();
  expect(draw({ iconName: "constructor" as never })).toBeNull();
});

test("every icon can be rendered", () => {
  const icons = Object.entries(BRAND_ASSETS.PQ?.icons ?? {});
  expect(icons.length).toBeGreaterThan(400);
  for (const [name, Icon] of icons) {
    const markup = renderToStaticMarkup(<Icon height={24} width={24} />);
    expect(markup, name).toContain('d="M');
    expect(markup, name).not.toMatch(/NaN|undefined/);
  }
});
