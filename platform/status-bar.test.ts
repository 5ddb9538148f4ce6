/*
 * Compares the text colour on six screens for several brands. The words of a row follow the order
 * of `screens`, and "-" means no style.
 */
import { expect, test } from "vitest";
import ApiServices from "vornix/api/api-services";
import { getStatusBarProps } from "./status-bar";

/**
 * The last two have no brand list of their own, so they test the fallback.
 */
const screens = ["Home", "More", "AppLoading", "CreateAccount", "Settings", "OrderHistory"];

test.each([
  ["", "dark dark dark dark dark dark"],
  ["PQ", "light dark dark light dark dark"],
  ["DZ", "light light dark light dark dark"],
  ["NQ", "dark dark dark light dark dark"],
  ["QN", "light dark dark light light light"],
  ["JX", "- - - - - -"],
])("the status bar's text colour on the screens of brand '%s'", (code, expected) => {
  ApiServices.Config.setConceptCode(code);
  const styles = screens.map((screen) => getStatusBarProps(screen).barStyle.style);
  expect(styles.map((style) => style?.split("-")[0] ?? "-").join(" ")).toBe(expected);
});
