// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the texts' placeholders look like this
import { expect, it } from "vitest";
import { hasText, initi18n, t } from "./texts";

it("returns defaults until the bundle is loaded, then the bundle's texts", async () => {
  expect(t("text.ot_status.3h1", "See you at ${0}.", ["5:30 PM"])).toBe("See you at 5:30 PM.");
  expect(t("label.cart.title", "Cart")).toBe("Cart");
  expect(hasText("label.cart.title")).toBe(false);

  await initi18n({
    appConfigData: {
      "label.cart.title": "Your bag",
      "label.cart.items": 3,
      "text.ot_status.3h1": "Ready at ${0} & not before",
      "text.brand_eclub": "News from ${brandname}, ${address.city}",
    },
  });

  expect(t("label.cart.title", "Cart")).toBe("Your bag");
  expect(hasText("label.cart.title")).toBe(true);
  expect(t("text.ot_status.3h1", "See you at ${0}.", ["<b>5</b>"])).toBe(
    "Ready at <b>5</b> & not before",
  );
  expect(t("text.brand_eclub", "", { brandname: "Pennafor", address: { city: "Orlando" } })).toBe(
    "News from Pennafor, Orlando",
  );
  expect(t("label.unknown", "${count} guests", { count: 2 })).toBe("2 guests");
  expect(t("label.opening", "Opens on <0>{{day}}</0>", { day: "Monday" })).toBe(
    "Opens on <0>Monday</0>",
  );
  expect(t("label.unknown")).toBe("label.unknown");
  expect(t("label.cart.items", "${0} items", [2])).toBe("2 items");

  await initi18n(null);
  expect(t("label.cart.title", "Cart")).toBe("Your bag");
});
