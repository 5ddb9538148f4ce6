import type { Call } from "../frame/call";
import { Reply } from "../frame/http";
import type { Routes } from "../frame/router";
import { brands } from "../world/brands";
import { catalogueOf, type Dish } from "../world/menu/catalogue";
import { findRestaurant, type Restaurant } from "../world/restaurants";
import { pdfOf } from "./pdf";
import { happyHours, recordOf } from "./restaurant-record";
import { search, unknownRestaurant } from "./restaurants";

const mustBeOfAge = "<p>You must be 21 or older to drink alcohol. Please drink responsibly.</p>";

/** The categories of the happy hour. Each shows up to `most` dishes of the categories in `from`. */
const offers = [
  {
    id: "happy-hour-cocktails",
    displayName: "$3 Off Cocktails",
    from: ["Cocktails"],
    most: 5,
    description: "<p>Shaken while you watch.</p>",
    legalDisclaimer: mustBeOfAge,
  },
  {
    id: "happy-hour-wine",
    displayName: "Wine & Beer",
    most: 5,
    from: ["Wine by the Glass", "Beer"],
    description: "",
    legalDisclaimer: mustBeOfAge,
  },
  {
    id: "happy-hour-food",
    displayName: "Small Plates",
    from: ["Starters"],
    most: 8,
    description: "To share, or not.",
    legalDisclaimer: "Not for takeout.",
  },
];

/** Returns the content of a restaurant's happy hour page. */
function happyHour(call: Call, restaurant: Restaurant) {
  const { restaurantName, contactDetail } = recordOf(call, restaurant);
  const picture = (name: string) => `${call.origin}/pictures/food/${name}.webp`;
  const dishes = [...catalogueOf(brands[restaurant.brand]).dishes.values()].filter(
    ({ marks }) => !marks.includes("bar only"),
  );
  const product = (dish: Dish) => ({
    displayName: dish.name,
    calorie: `${dish.calories} cal`,
    price: `$${(dish.price * 0.6).toFixed(2)}`,
    description: dish.description,
    smallImageUrl: picture(dish.picture),
    largeImageUrl: picture(dish.picture),
  });
  return {
    header: {
      smallImageUrl: picture("banner-drinks"),
      largeImageUrl: picture("banner-drinks"),
      headerText: "",
    },
    locationDetail: {
      restaurantName,
      contactDetail,
      restaurantHours: happyHours(restaurant),
    },
    bodyHeaderText: "<h1>Happy Hour</h1><p>Small plates, good drinks</p>",
    categories: offers
      .map(({ from, most, ...offer }) => ({
        ...offer,
        products: dishes
          .filter(({ category }) => from.includes(category))
          .slice(0, most)
          .map(product),
      }))
      .filter(({ products }) => products.length),
    virtualCategoryName: "At the Bar",
    disclaimer: {
      footerAdditionalDisclaimer: "<p>At the bar only, and not on holidays.</p>",
      legalDisclaimer: "<p>Prices may differ between restaurants.</p>",
    },
  };
}

const acts = ["The Porch Lights", "Nora Vale Trio", "Slow Tide"];

const actOf = (number: number) => acts[number % acts.length];

const playsMusic = ({ is }: Restaurant) => is("live music");

function liveMusic(call: Call) {
  const { origin, session } = call;
  const hero = `${origin}/pictures/food/${brands[session.brand].picture}.webp`;
  return {
    restaurants: search(call, playsMusic).map((record) => ({
      ...record,
      reservationEnabled: record.features.reservationEnabled,
      liveMusics: [
        {
          name: actOf(record.restaurantNumber),
          title: "Friday and Saturday from 7 PM",
          description: "Songs you know, played close by. There is no cover charge.",
          pdfURL: `${origin}/music-calendars/${record.restaurantNumber}.pdf`,
        },
      ],
    })),
    liveMusicHeroImgURL: hero,
    appLiveMusicHeroImgURL: hero,
    reserveNowEnabled: true,
    talentSectionEnabled: true,
  };
}

const evenings = ["Friday", "Saturday"].map((day) => `${day}, 7 PM to 10 PM`);

export const eveningRoutes: Routes = {
  "GET GET_HAPPY_HOUR": (call) => {
    const restaurant = findRestaurant(call.session.brand, call.query.restaurantNum);
    return restaurant ? { happyHourDetails: happyHour(call, restaurant) } : unknownRestaurant();
  },

  "GET LIVE_MUSIC_RESTAURANTS": liveMusic,

  "GET /music-calendars/{number}.pdf": ({ params, session }) => {
    const restaurant = findRestaurant(session.brand, params.number);
    if (!restaurant) return unknownRestaurant();
    const pdf = pdfOf([restaurant.place.name, actOf(restaurant.number), ...evenings]);
    return new Reply(200, pdf, { "content-type": "application/pdf" });
  },
};
