/*
 * Derives the status bar's props from the screen and the brand code, which is read again at each
 * call.
 */
import ApiServices from "vornix/api/api-services";

const all = ["PQ", "DZ", "FW", "NQ", "A38", "MQ", "QN", "UZ", "IW"];
const allWithDarkHeaders = all.filter((code) => code !== "NQ");

/** The brands whose status bar has light text, by screen. */
const lightBrands: Record<string, string[]> = {
  AppStack: allWithDarkHeaders,
  Home: allWithDarkHeaders,
  Location: ["DZ"],
  More: ["DZ"],
  OnBoardingScreen: ["DZ"],
  AppContainer: [],
  AppLoading: [],
  AppError: [],
  CreateAccount: all,
  Profile: all,
};
/**
 * Applies to screens without an entry above: "Settings" gets light text for QN and dark text for
 * DZ.
 */
const brandsWithDarkHeaders = ["QN"];

interface StatusBarProps {
  barStyle: { style?: "light-content" | "dark-content"; animated: true };
  backgroundColor: "transparent";
  setTranslucent: true;
}

export function getStatusBarProps(screen: string): StatusBarProps {
  return {
    barStyle: { style: findStyle(screen), animated: true },
    backgroundColor: "transparent",
    setTranslucent: true,
  };
}

function findStyle(screen: string) {
  const code = ApiServices.Config.getConceptCode();
  if (!code) return "dark-content";
  // An unknown brand gets no style at all, unlike a missing code.
  if (!all.includes(code)) return undefined;
  // `Object.hasOwn` keeps a screen name such as "constructor" from finding an inherited member.
  const brands = Object.hasOwn(lightBrands, screen) ? lightBrands[screen] : brandsWithDarkHeaders;
  return brands.includes(code) ? "light-content" : "dark-content";
}
