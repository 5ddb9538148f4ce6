import type { ReactNode } from "react";
import type { Root } from "vornix/core/root";
import { MenuStage } from "vornix/features/menu/testing/menu-stage";
import { JoinWaitlist } from "vornix/features/waitlist/join-waitlist";
import { brand } from "../../../../../../../gallery/stage";
import { Restaurant } from "../../restaurant";
import { listedRestaurants } from "./listed-restaurants";

interface RestaurantsStageProps {
  children: ReactNode;
  isScreen?: boolean;
  configs?: Record<string, string>;
  prepare?: (store: Root) => void;
}

export const restaurants = listedRestaurants(brand);

/** The gallery's stage with search results. */
export const RestaurantsStage = ({ prepare, configs, ...stage }: RestaurantsStageProps) => (
  <MenuStage
    {...stage}
    prepare={(menuList, store) => {
      const { orderSettingsModel } = menuList;
      const attributes = {
        isWebaheadEnabled: true,
        configs: { reservationEnabled: "true", ...configs },
      };
      store.common._appAttributes = attributes as never;
      menuList.appAttributes = attributes as never;
      orderSettingsModel.setAppAttributes(attributes as never);
      orderSettingsModel.setRestaurantDetailData(restaurants[0] as never);
      orderSettingsModel.setRestaurantSearchResultsData(restaurants);
      store.user.foreGroundLocationPermissions = { granted: true } as never;
      store.restaurant = new Restaurant(store);
      store.joinWaitlist = new JoinWaitlist(store);
      prepare?.(store);
    }}
  />
);
