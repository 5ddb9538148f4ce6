import { RestaurantsStage, restaurants } from "../testing/restaurants-stage";
import { RestaurantCard } from "./restaurant-card";

const actions = { openDetails: () => {}, select: () => {}, joinWaitlist: () => {} };

const names = ["Orlando", "Kissimmee", "Tampa", "Atlanta", "Dallas", "Austin", "Denver", "Vegas"];

const Cards = ({ isByState = false }) => (
  <RestaurantsStage configs={{ locationSearchByState: String(isByState) }} isScreen>
    {restaurants
      .filter(({ restaurantName }) => names.some((name) => restaurantName.includes(name)))
      .map((restaurant, index) => (
        <RestaurantCard
          key={restaurant.restaurantNumber}
          actions={actions}
          active={index === 1}
          count={index + 1}
          restaurant={restaurant}
        />
      ))}
  </RestaurantsStage>
);

export const AroundAPlace = () => <Cards />;
export const ByState = () => <Cards isByState />;
