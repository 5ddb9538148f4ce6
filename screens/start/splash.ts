import { observable, runInAction } from "mobx";
import { removeSplash } from "./splash-view";

const isShown = observable.box(true);

/** While the splash screen covers the app, loading screens needn't render. */
export const isSplashShown = () => isShown.get();

/** Can be called repeatedly. */
export function hideSplash() {
  runInAction(() => isShown.set(false));
  removeSplash();
}
