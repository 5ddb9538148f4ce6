import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/live-music": toCome("LiveMusic"),
  "/happy-hour/{state}/{city}-restaurant/{number}": toCome("HappyHour"),
  "/happy-hour": toCome("HappyHour"),
  "/menu-listing/happy-hour": toCome("HappyHour"),
};
