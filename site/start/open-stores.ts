import { Dimensions } from "react-native";
import { conceptCode } from "../environment";
import { device, root } from "./current-site";
import { followKeyboard } from "./follow-keyboard";
import { followTabs } from "./follow-tabs";
import { ignoreLateClick } from "./ignore-late-click";
import { loadStores } from "./load-stores";

export * as parts from "../frame/store-parts";
export { root };

root.styleCode = conceptCode;
const readWindow = () => root.onAppLayout(Dimensions.get("window"));
readWindow();
Dimensions.addEventListener("change", readWindow);
followTabs(root);
followKeyboard();
addEventListener("click", ignoreLateClick, true);

export const startStores = (screenKey?: string) => loadStores(root, device, screenKey);
