import { page, type Routes } from "./route";

export const routes: Routes = {
  "/": { to: () => "/home" },
  "/home": page(undefined, async () => (await import("../frame/home")).Home),
};
