import { observable, runInAction } from "mobx";
import { removeSplash } from "./splash-view";

const isShown = observable.box(true);

/** While the splash screen covers the app, there is no use in drawing what loads. */
export const isSplashShown = () => isShown.get();

/** May be called by everyone who has something to show. */
export function hideSplash() {
  runInAction(() => isShown.set(false));
  removeSplash();
}
