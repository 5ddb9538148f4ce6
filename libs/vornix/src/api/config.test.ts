import { expect, it } from "vitest";
import { Config } from "./config";

const configOf = (conceptCode?: string) => {
  const config = new Config();
  if (conceptCode) config.setConceptCode(conceptCode);
  return config;
};

it("returns the brand's ids, and defaults for an unknown brand", () => {
  expect(configOf().getGiftCardType()).toBe("PENUSA");
  expect(configOf("PQ").getGiftCardType("CA")).toBe("PENCAN");
  expect(configOf("IW").getGiftCardType()).toBe("QRRNGT");
  expect(configOf("JX").getGiftCardType()).toBe("KLCORP");
  expect(configOf("JX").getSiteIds()).toEqual({ mobileSiteId: null, siteId: null });
  expect(configOf("A38").getSignUpSource("CHECKOUT").appSource).toBe("a38_dovu_togo_trans");
  expect(configOf().getSignUpSource().appSource).toBeNull();
});

it("sets the host of one family of paths, or of all", () => {
  const config = configOf();
  config.setAPIPrefix("https://a.example", "/new");
  expect(config.getPrefix().SERVICES_API_PREFIXES).toEqual({
    "/api": "",
    "/web-api": "",
    "/new": "https://a.example",
  });
  config.setAPIPrefix("https://b.example");
  const prefixes = Object.values(config.getPrefix().SERVICES_API_PREFIXES ?? {});
  expect(prefixes).toEqual(Array(3).fill("https://b.example"));
});

it("replaces an endpoint only for this client", () => {
  const config = configOf();
  config.overrideEndpoint("CART", "/api/v2/cart");
  expect([config.postfix.CART, configOf().postfix.CART]).toEqual([
    "/api/v2/cart",
    "/api/order/cart",
  ]);
});
