import ApiServices from "vornix/api/api-services";

const all = ["PQ", "DZ", "FW", "NQ", "A38", "MQ", "QN", "UZ", "IW"];
const allWithDarkHeaders = all.filter((code) => code !== "NQ");

/** The brands whose status bar is light on a screen, because something dark lies under it. */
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
const onOtherScreens = ["QN"];

interface StatusBarProps {
  barStyle: { style?: "light-content" | "dark-content"; animated: true };
  backgroundColor: "transparent";
  setTranslucent: true;
}

/** How the status bar looks on a screen of the current brand. Some brands leave it as it is. */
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
  if (!all.includes(code)) return undefined;
  const brands = Object.hasOwn(lightBrands, screen) ? lightBrands[screen] : onOtherScreens;
  return brands.includes(code) ? "light-content" : "dark-content";
}
