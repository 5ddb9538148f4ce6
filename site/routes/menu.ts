import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/menu": toCome("Menu"),
  "/menu/{category}": toCome("Menu"),
  "/menu/{category}/{sub}": toCome("Menu"),
  "/menu/{place...}/prod{number}": toCome("Menu"),
  "/recommendations": toCome("Menu"),
  "/reorder": toCome("Menu"),
};
