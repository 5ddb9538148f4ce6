import { expect, test } from "vitest";
import "vornix/ui/elements/box";
import "vornix/ui/elements/button";
import "vornix/ui/elements/divider";
import "vornix/ui/elements/pressable";
import "vornix/ui/elements/text";
import "vornix/ui/elements/view";
import "vornix/ui/form/input";
import "vornix/ui/form/select";
import "vornix/ui/overlay/accordion";
import "vornix/ui/overlay/actionsheet";
import "vornix/ui/overlay/modal-parts";
import "vornix/ui/overlay/popover";
import { completeTheme } from "vornix/ui/style/complete-theme";
import { elementKinds } from "vornix/ui/style/element-kind";
import { Kit } from "vornix/ui/style/kit";
import type { Platform } from "vornix/ui/style/setting";
import type { Breakpoint, KitProps, VariantName } from "vornix/ui/style/style-types";
import type { ComponentKey, Theme } from "vornix/ui/style/theme-types";

/** The final native style of an element. `label` is the style of the text inside. */
type Style = Readonly<Record<string, unknown>>;

/**
 * A variant, the props that a screen passes, the expected style, and the breakpoint and platform.
 */
export type Look = [
  slot: `${ComponentKey}.${string}`,
  props: KitProps,
  style: Style,
  where?: { at?: Breakpoint; on?: Platform },
];

function finalStyle(theme: Theme, platform: Platform, [slot, props, , where]: Look): Style {
  const kit = new Kit({
    theme: completeTheme(theme, platform),
    platform,
    breakpoint: where?.at ?? "base",
    hasFontFace: () => true,
  });
  const [key, variant] = slot.split(".") as [string, VariantName];
  const kindOf = (name: string) => {
    const kind = elementKinds.get(name as ComponentKey);
    if (!kind) throw new Error(`Import the element ${name} in this file.`);
    return kind;
  };
  const { style, label } = kit.element(kindOf(key), { ...props, variant }, 0);
  return { ...style, label: label && kit.element(kindOf("Text"), label, 0).style };
}

/**
 * Tests the final styles of a brand's variants, on iOS and Android unless a case names a platform.
 */
export function testLooks(theme: Theme, looks: readonly Look[]) {
  test.each(looks)("the style of %s with the props %j", (...look) => {
    const [, , style, where] = look;
    for (const platform of where?.on ? [where.on] : (["ios", "android"] as const))
      expect(finalStyle(theme, platform, look)).toMatchObject(style);
  });
}

/** For brands whose web site shows the buttons of restaurant details in capitals. */
export const capitalsOnWeb = ["ActionButtons_CTAButtonLabelText", "OrderButton_LabelText"].map(
  (label): Look => [
    `Text.restaurantDetails_${label}`,
    {},
    { textTransform: "uppercase" },
    { on: "web" },
  ],
);
