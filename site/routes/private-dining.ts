import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/private-dining/{page}": toCome("PrivateDining"),
  "/private-dining/make-a-request": toCome("PrivateDining"),
  "/private-dining/confirmation": toCome("PrivateDining"),
};
