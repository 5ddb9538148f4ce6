import { bodyOf, type Call } from "../frame/call";
import { apiFailure } from "../frame/http";
import type { Routes } from "../frame/router";
import { brands } from "../world/brands";
import { catalogueOf, type Dish } from "../world/menu/catalogue";
import { findRestaurant, type Restaurant } from "../world/restaurants";
import { recordOf } from "./restaurant-record";
import { search, unknownRestaurant } from "./restaurants";

interface Subscription {
  subscriptionStatus: "P" | "U";
  userInfo: { email: string };
}

/** Joins the e-mail club, or leaves it. */
function subscribe(call: Call) {
  const { world, session } = call;
  const { subscriptionStatus, userInfo } = bodyOf<Subscription>(call);
  const email = userInfo?.email?.trim().toLowerCase();
  if (!email) return apiFailure(400, "EC401", "Please enter your e-mail address.");
  const member = `${session.brand} ${email}`;
  const guestAlreadySubscribed = world.clubMembers.has(member);
  if (subscriptionStatus === "U") world.clubMembers.delete(member);
  else world.clubMembers.add(member);
  return { statusCode: 200, statusMessage: "Success", guestAlreadySubscribed };
}

/** What the bar serves for less in the afternoon. */
function happyHour(call: Call, restaurant: Restaurant) {
  const record = recordOf(call, restaurant);
  const picture = (name: string) => `${call.origin}/pictures/food/${name}.png`;
  const { dishes } = catalogueOf(brands[restaurant.brand]);
  const product = (dish: Dish) => ({
    displayName: dish.name,
    calorie: `${dish.calories} cal`,
    price: `$${(dish.price * 0.6).toFixed(2)}`,
    description: dish.description,
    smallImageUrl: picture(dish.picture),
    largeImageUrl: picture(dish.picture),
  });
  const category = (id: string, displayName: string, source: string) => ({
    ...{ id, displayName, description: "", legalDisclaimer: "" },
    products: [...dishes.values()]
      .filter((dish) => dish.category === source)
      .slice(0, 8)
      .map(product),
  });
  return {
    header: {
      smallImageUrl: picture("banner-drinks"),
      largeImageUrl: picture("banner-drinks"),
      headerText: "<h1>Happy Hour</h1>",
    },
    locationDetail: {
      restaurantName: record.restaurantName,
      contactDetail: record.contactDetail,
      restaurantHours: [
        {
          hourCode: "HH",
          dayOfWeek: 2,
          endDayOfWeek: 6,
          startTime: "03:00 PM",
          endTime: "06:00 PM",
        },
        {
          hourCode: "LNHH",
          dayOfWeek: 1,
          endDayOfWeek: 5,
          startTime: "09:00 PM",
          endTime: "10:00 PM",
        },
      ],
    },
    bodyHeaderText: "<p>Small plates</p><p>Good drinks</p>",
    categories: [
      category("food", "Small plates", "Starters"),
      category("cocktails", "Cocktails", "Cocktails"),
      category("wine", "Wine", "Wine by the Glass"),
    ],
    virtualCategoryName: "At the bar",
    disclaimer: {
      footerAdditionalDisclaimer: "<p>At the bar only.</p>",
      legalDisclaimer: "<p>You must be 21 or older to drink alcohol.</p>",
    },
  };
}

const thanks = { statusCode: 200, statusMessage: "Success" };

const shows = ["The Porch Lights", "Nora Vale Trio", "Slow Tide"];

/** Texts of the pages about private rooms, by the id under which a page asks for them. */
const roomText = (id: string) =>
  `<h3>${id.replace(/[-_]/g, " ")}</h3><p>From a quiet dinner for twelve to a party of sixty: tell us what you have in mind.</p>`;

export const engagementRoutes: Routes = {
  "POST JOIN_ECLUB": subscribe,
  "POST CONTACT_US": () => thanks,

  "GET GET_HAPPY_HOUR": (call) => {
    const restaurant = findRestaurant(call.session.brand, call.query.restaurantNum);
    return restaurant ? { happyHourDetails: happyHour(call, restaurant) } : unknownRestaurant();
  },

  "GET LIVE_MUSIC_RESTAURANTS": (call) => ({
    restaurants: search(call, ({ is }) => is("live music")).map((record, index) => ({
      ...record,
      reservationEnabled: record.features.reservationEnabled,
      liveMusics: [
        {
          name: shows[index % shows.length],
          title: "Friday and Saturday from 7 PM",
          description: "<p>Songs you know, played close by.</p>",
          pdfURL: `${call.site}/menu-pdf/${record.restaurantNumber}`,
        },
      ],
    })),
    liveMusicHeroImgURL: `${call.origin}/pictures/food/restaurant-island.png`,
    appLiveMusicHeroImgURL: `${call.origin}/pictures/food/restaurant-island.png`,
    reserveNowEnabled: true,
    talentSectionEnabled: true,
  }),

  "GET SEARCH_RESTAURANTS_FOR_PRIVATE_DINING": (call) => ({
    restaurants: search(call, ({ takesReservations }) => takesReservations),
  }),
  "POST PRIVATE_DINING": () => thanks,
  "POST GROUP_DINING": () => thanks,
  "POST PRIVATE_DINING_CONTENT": (call) => {
    const { contentIds = [] } = bodyOf<{ contentIds: string[] }>(call);
    return { contentIds: Object.fromEntries(contentIds.map((id) => [id, roomText(id)])) };
  },

  // The shop for gift cards.
  "GET GC_SESSION_INIT": ({ world }) => ({
    orderLockedForFraudSuspicion: false,
    korvelSessionContext: { orderLockedForFraudSuspicion: false },
    giftCardURL: "/gift-cards",
    paymentCorrelationId: `GC${world.nextId()}`,
    fullAVSmerchantID: "sandbox-full",
    partialAVSmerchantID: "sandbox-partial",
  }),
  "POST GC_SUBMIT_ORDER": ({ world }) => ({
    successResponse: { order: { orderId: `g${world.nextId()}`, orderStatus: "SUBMITTED" } },
  }),
};
