import { bearer, type Row, restaurantNum, text, token } from "./rows";

const guest = {
  firstName: "Ann",
  lastName: "Lee",
  email: "ann@example.com",
  phoneNumber: "5035550100",
};
const visit = { concept: "PQ", corporationId: "7", locationNumber: "1001", visitId: "v1" };
const kiosk = { sourceSystem: "KV", channel: "MICROSITE", timestamp: text, trackingID: text };
const kioskHeaders = {
  sourcesystem: "KV",
  channel: "MICROSITE",
  timestamp: text,
  trackingid: text,
};
const restaurantHeaders = { concept: "PQ", corporationid: "7", locationnumber: "1001" };
const visitBody = {
  header: { ...kiosk, location: { corporationID: "7", number: "1001", concept: "PQ" } },
  location: { corporationID: "7", number: "1001" },
  visitID: "v1",
};

const locker = { usertoken: "w1" };
const brand = "conceptCode=QN&enviroment=stg1";
const certificate = "commonCert=true&upgradeCommonCert=false";

export const visitRequests: Row[] = [
  [
    "WAITLIST",
    (api) => api.Waitlist.createWaitlistUser({ ...guest, partySize: 4, restaurantNum }),
    "POST /api/waitlist",
    {
      body: {
        restaurantNum,
        partySize: 4,
        type: null,
        subscriptionStatus: null,
        userDetail: guest,
      },
    },
  ],
  [
    "WAITLIST",
    (api) => api.Waitlist.editWailist({ ...guest, partySize: 5, waitListId: "w1" }),
    "PUT /api/waitlist",
    { body: { waitlistId: "w1", partySize: 5, userDetail: guest } },
  ],
  [
    "GET_WAIT_TIME",
    (api) => api.Waitlist.getWaitTime({ restaurantNum }),
    "GET /api/waitlist/waittime?restaurantNum=1001",
  ],
  [
    "GET_WAITLIST",
    (api) => api.Waitlist.getWaitlistDetails({ waitListId: "w1" }),
    "GET /api/waitlist/w1",
  ],
  [
    "GET_WAITLIST",
    (api) => api.Waitlist.deleteWaitlistDetails({ waitListId: "w1" }),
    "DELETE /api/waitlist/w1",
  ],
  [
    "GET_VISIT_BY_VISIT_ID",
    (api) => api.Waitlist.getVisitByVisitID(visit),
    "GET /api/waitlist/getVisitById?corpCode=7&locNumber=1001&visitID=v1",
    { headers: { ...restaurantHeaders, ...kioskHeaders } },
  ],
  [
    "GET_VISIT_BY_TOKEN",
    (api) => api.Waitlist.getVisitByToken({ tokenId: "t1", concept: "PQ" }),
    "GET /api/waitlist/getVisitByToken?tokenID=t1",
    { headers: { concept: "PQ", ...kioskHeaders } },
  ],
  [
    "CHECK_IN_VISIT",
    (api) => api.Waitlist.checkInVisit(visit),
    "POST /api/waitlist/checkin",
    { headers: restaurantHeaders, body: visitBody },
  ],
  [
    "CANCEL_VISIT",
    (api) => api.Waitlist.cancelVisit({ ...visit, checkVisitArrivalStatus: true }),
    "POST /api/waitlist/cancel",
    { headers: restaurantHeaders, body: { ...visitBody, checkVisitArrivalStatus: true } },
  ],
  [
    "RESERVATION_RESTAURANTS",
    (api) => api.Reservation.getReservationRestaurants(),
    "GET /api/restaurants/reservation",
  ],
  [
    "RESERVATION_RESTAURANT_TIMESLOTS",
    (api) => api.Reservation.getRestaurantTimeslots({ restaurantNum, requestDate: "05/17/2030" }),
    "GET /api/reservations/timeslots?restaurantNum=1001&requestDate=05%2F17%2F2030",
  ],
  [
    "RESERVATION_AVAILABLE_TIMESLOTS",
    (api) =>
      api.Reservation.getRestaurantAvailableslots({
        reservationDate: "2030-05-17",
        reservationTime: "18:00",
        restaurantNum,
        partySize: 4,
      }),
    "GET /api/reservations/available/timeslots?reservationDate=2030-05-17&reservationTime=18%3A00&restaurantNum=1001&partySize=4",
  ],
  [
    "RESERVATIONS",
    (api) => api.Reservation.createReservation({ restaurantNum, partySize: 4 }),
    "POST /api/reservations",
    { body: { restaurantNum, partySize: 4 } },
  ],
  [
    "RESERVATIONS",
    (api) => api.Reservation.updateReservation({ confirmationNumber: "r1", partySize: 5 }),
    "PUT /api/reservations",
    { body: { confirmationNumber: "r1", partySize: 5 } },
  ],
  [
    "GET_RESERVATIONS",
    (api) => api.Reservation.getReservations({ email: guest.email }),
    "POST /api/reservations/lookup",
    { body: { email: guest.email } },
  ],
  [
    "RESERVATION_NOTIFICATION",
    (api) => api.Reservation.createNotification({ notificationType: "email" }),
    "POST /api/reservations/notification",
    { body: { notificationType: "email" } },
  ],
  [
    "RESERVATIONS",
    (api) => api.Reservation.deleteReservation({ confirmationNumber: "r1" }),
    "DELETE /api/reservations?confirmationNumber=r1",
  ],
  [
    "SEARCH_RESTAURANTS_FOR_PRIVATE_DINING",
    (api) => api.PrivateDining.getPrivateDiningRestuarants(),
    "GET /api/restaurants/privatedining?locale=en_US",
  ],
  [
    "RESTAURANT_DETAILS_WITH_RDP_DATE",
    (api) => api.PrivateDining.fetchTimeSLotsForSelectedDate(restaurantNum, "05-17-2030"),
    "GET /api/restaurants/1001?locale=en_US&restaurantNumber=1001&rdpDate=05-17-2030",
  ],
  [
    "PRIVATE_DINING_CONTENT",
    (api) => api.PrivateDining.fetchPageContent(["intro"], restaurantNum),
    "POST /api/dining/private-dining/content?restaurantNum=1001&locale=en_US",
    { body: { contentIds: ["intro"] } },
  ],
  [
    "PRIVATE_DINING",
    (api) => api.PrivateDining.requestPrivateDining({ partySize: 30 }),
    "POST /api/dining/private-dining",
    { body: { partySize: 30 } },
  ],
  [
    "GROUP_DINING",
    (api) => api.PrivateDining.requestGroupDining({ partySize: 12 }),
    "POST /api/dining/group-dining",
    { body: { partySize: 12 } },
  ],
  [
    "GET_WINE_LIST",
    (api) => api.WineList.getWinelist("1001"),
    "GET /winelist?locationID=1001&conceptCode=PQ",
    { headers: { customtimeout: "20000" } },
  ],
  [
    "GUEST_AUTHENTICATION",
    (api) => api.WineLocker.guestAuthentication({ email: guest.email }),
    `POST /winelocker/authenticate?${brand}&${certificate}`,
    { body: { email: guest.email } },
  ],
  [
    "WINE_LOCKERS_BY_OWNER",
    (api) => api.WineLocker.getLockersByOwner("u1", "w1"),
    `POST /winelocker/owner/lockers?${brand}&${certificate}`,
    { headers: { ...locker, customtimeout: "40000" }, body: { lockerOwnerID: "u1" } },
  ],
  [
    "WINE_LOCKER_DETAILS",
    (api) => api.WineLocker.getWineLockerDetails(5, "w1"),
    `GET /winelocker/locker?${brand}&${certificate}&lockerID=5&populateWines=yes`,
    { headers: locker },
  ],
  [
    "WINE_LOCKERS_BY_LOCATION",
    (api) => api.WineLocker.getLockersByLocation({ locationID: "1001" }),
    `POST /winelocker/lockers?conceptCode=QN&environment=stg1&${certificate}`,
    { headers: { customtimeout: "40000" }, body: { locationID: "1001" } },
  ],
  [
    "ADD_WINE_TO_LOCKER",
    (api) => api.WineLocker.addWineToLocker({ venueWineID: "9" }, "w1"),
    `POST /winelocker/locker/wine/add?${brand}&${certificate}&lockerWineID=9`,
    { headers: locker, body: { venueWineID: "9" } },
  ],
  [
    "ADD_KEYHOLDER",
    (api) => api.WineLocker.addKeyholder({ lockerID: 5 }, "w1"),
    `PUT /winelocker/locker/owner/invite?${brand}&${certificate}`,
    { headers: locker, body: { lockerID: 5 } },
  ],
  [
    "REMOVE_KEYHOLDER",
    (api) => api.WineLocker.removeKeyholder({ lockerID: 5 }, "w1"),
    `PUT /winelocker/locker/owner/remove?${brand}&${certificate}`,
    { headers: locker, body: { lockerID: 5 } },
  ],
  [
    "WINE_LOCKER_CHANGE_VISIBILITY",
    (api) => api.WineLocker.changeLockerVisibility(5, "Private", "w1"),
    `PUT /winelocker/locker/edit?${brand}&${certificate}`,
    { headers: locker, body: { lockerID: 5, visibility: "Private" } },
  ],
  [
    "WINE_LOCKERS_CREATE_GIFT",
    (api) => api.WineLocker.createGift({ lockerID: 5 }, "w1"),
    `POST /winelocker/locker/gift/create?${brand}`,
    { headers: locker, body: { lockerID: 5 } },
  ],
  [
    "ACCEPT_GIFT",
    (api) => api.WineLocker.acceptGift(3, "true", "w1"),
    `PUT /winelocker/locker/gift/accept?conceptCode=PQ&${certificate}`,
    { headers: locker, body: { giftID: 3, isAccepted: "true" } },
  ],
  [
    "WINE_LOCKER_HISTORY",
    (api) => api.WineLocker.getWineLockerHistory(5, "w1"),
    `GET /winelocker/locker/history?conceptCode=PQ&enviroment=stg1&${certificate}&lockerID=5`,
    { headers: locker },
  ],
  [
    "JOIN_ECLUB",
    (api) => api.Confirmation.setJoinEClub(guest.email, "togo"),
    "POST /api/eclub",
    {
      body: {
        signUpSource: "togo",
        subscriptionStatus: "P",
        secondarySubscriptions: [],
        userInfo: { email: guest.email },
      },
    },
  ],
  [
    "JOIN_ECLUB",
    (api) => api.JoinEClub.setJoinEclub({ subscriptionStatus: "U" }),
    "POST /api/eclub",
    { body: { subscriptionStatus: "U" } },
  ],
  [
    "UPDATE_PROFILE_INFO",
    (api) => api.Confirmation.createAccount({ login: guest.email }),
    "POST /web-api/profile",
    { body: { login: guest.email } },
  ],
  [
    "CONTACT_US",
    (api) => api.ContactUs.submitContactUsRequest({ comment: "Thanks" }, token),
    "POST /api/guest/contact-us?locale=en_US",
    { headers: bearer, body: { comment: "Thanks" } },
  ],
  [
    "LIVE_MUSIC_RESTAURANTS",
    (api) => api.LiveMusic.getLiveMusicRestuarants(),
    "GET /api/restaurants/live-music",
  ],
  [
    "GET_HAPPY_HOUR",
    (api) => api.HappyHour.getHappyHourDetails(restaurantNum),
    "GET /api/menu/happyhour?restaurantNum=1001&locale=en_US",
  ],
  [
    "SEARCH_BY_ADDRESS",
    (api) => api.Location.searchByZip("key", "97301"),
    "GET /maps/api/geocode/json?address=97301&key=key",
  ],
  [
    "SEARCH_AUTOCOMPLETE",
    (api) => api.Location.getPlaceSuggestions("key", "Salem", { lat: 44.9, lng: -123 }, 500),
    "GET /maps/api/place/autocomplete/json?input=Salem&location=44.9,-123&radius=500&key=key",
  ],
  [
    "MAPBOX_SEARCH_AUTOCOMPLETE",
    (api) => api.Location.getMapboxPlaceSuggestions("", "1/2 Main St?", "DZ", false, true),
    "GET /geocoding/v5/mapbox.places/1%2F2%20Main%20St%3F.json?language=en-GB&country=us&types=address&access_token=map-token",
  ],
  [
    "MAPBOX_DISTANCE",
    (api) => api.Location.getRestaurantDistance("-123,44.9;-122.5,45", "curb;curb"),
    "GET /directions-matrix/v1/mapbox/driving/-123,44.9;-122.5,45?annotations=distance&sources=0&approaches=curb%3Bcurb&access_token=map-token",
  ],
  [
    "MAPBOX_DISTANCE_AND_DURATION",
    (api) => api.Restaurant.getRestaurantDistanceandDuration("-123,44.9;-122.5,45", "curb;curb"),
    "GET /directions-matrix/v1/mapbox/driving/-123,44.9;-122.5,45?destinations=all&annotations=duration,distance&sources=0&approaches=curb%3Bcurb&access_token=map-token",
  ],
];
