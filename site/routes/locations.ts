import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/locations/location-search": toCome("LocationSearch"),
  "/locations/all-locations": toCome("LocationSearch"),
  "/locations/{state}/{city}/{name}/{number}": toCome("RestaurantDetails"),
};
