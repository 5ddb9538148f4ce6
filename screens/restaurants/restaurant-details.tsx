import { RestaurantPage } from "vornix/features/restaurants/page/restaurant-page";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

interface RestaurantDetailsProps {
  navigation: { goBack(): void };
  route: Route<"RestaurantDetails">;
}

export function RestaurantDetails({ navigation, route }: RestaurantDetailsProps) {
  const number = readParam(route.params, "restaurantNumber", 0);
  return (
    <RestaurantPage
      goBack={() => navigation.goBack()}
      restaurantNumber={number ? String(number) : undefined}
    />
  );
}
