import { runInAction } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Root } from "vornix/core/root";
import { brand, Stage } from "../../../../../gallery/stage";
import { RestaurantDetailsMiniCard } from "../cards/restaurant-details-mini-card";
import CallForHelpSection from "./call-for-help-section";
import { MapSection } from "./map-section";
import { RestaurantLocationActionSheet } from "./restaurant-location-action-sheet";

const nothing = () => {};

const restaurant = {
  restaurantNumber: 1003,
  address: { address1: "1555 Sand Lake Road", city: "Orlando", state: "FL" },
  contactDetail: {
    address: {
      coordinates: { latitude: 28.47, longitude: -81.45 },
      country: "US",
      zipCode: "328096611",
    },
    phoneDetail: [{ type: "Primary", phoneNumber: "4075550100" }],
  },
  operationalHours: { startTime: "11:00 AM", endTime: "10:00 PM" },
  features: { locationDetailEnabled: true },
};

const prepare = (current: typeof restaurant | null) => (store: Root) =>
  runInAction(() => {
    const attributes = {
      configs: {
        mapBoxStaticAPI: `${location.origin}/${brand}/map/`,
        mapBoxAccessToken: "sandbox",
      },
    };
    store.common._appAttributes = attributes as unknown as AppAttributes;
    const orderSettingsModel = {
      currentRestaurant: current,
      deliveryOrPickupLocationName: current ? "Orlando – Sand Lake Road" : "",
    };
    store.menuList = { orderSettingsModel } as unknown as Root["menuList"];
  });

export const Sheet = () => (
  <Stage isScreen prepare={prepare(restaurant)}>
    <RestaurantLocationActionSheet isOpen navigation={{ navigate: nothing }} onClose={nothing} />
  </Stage>
);

export const LongNames = () => (
  <Stage isScreen prepare={prepare(restaurant)}>
    <RestaurantLocationActionSheet
      address2="Building 14, second floor, next to the large parking garage of the shopping mall"
      hours="11:00 AM - 3:00 PM and 5:00 PM - 10:00 PM"
      isOpen
      onClose={nothing}
      restaurantName="Llanfairpwllgwyngyllgogerychwyrndrobwllllantysiliogogogoch"
    />
  </Stage>
);

export const NothingKnown = () => (
  <Stage isScreen prepare={prepare(null)}>
    <RestaurantLocationActionSheet isOpen navigation={{ navigate: nothing }} onClose={nothing} />
  </Stage>
);

export const Sections = () => (
  <Stage prepare={prepare(restaurant)}>
    <MapSection latitude={28.47} longitude={-81.45} onClick={nothing} />
    <CallForHelpSection restaurantPhoneNumber="4075550100" />
    <RestaurantDetailsMiniCard
      distance="2.4 mi"
      estimatedWaitTime="10 - 15 min"
      isFavourite
      isOpen
      location="Orlando"
      restaurantAddressLineOne="1555 Sand Lake Road"
      restaurantAddressLineTwo="Orlando, FL 32809"
      restaurantIndex={0}
      restaurantOpensTill="10:00 PM"
      showRestaurantIndex
    />
    <RestaurantDetailsMiniCard
      distance="1,204.5 mi"
      location="Llanfairpwllgwyngyllgogerychwyrndrobwllllantysiliogogogoch"
      restaurantAddressLineOne="Holyhead Road"
      restaurantOpenTime="11:00 AM on Monday"
    />
  </Stage>
);
