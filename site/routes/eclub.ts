import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/customer-service/join-eclub": toCome("Eclub"),
  "/customer-service/join-eclub/confirmation": toCome("Eclub"),
  "/customer-service/unsubscribe": toCome("Eclub"),
};
