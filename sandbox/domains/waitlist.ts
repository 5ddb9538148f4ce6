import type { Visit, WaitlistUser } from "vornix/api/types/waitlist-types";
import { bodyOf, type Call } from "../frame/call";
import { apiFailure, Reply } from "../frame/http";
import type { Routes } from "../frame/router";
import { findRestaurant, localTime, openHours, type Restaurant } from "../world/restaurants";
import type { Party } from "../world/tables";
import { recordOf } from "./restaurant-record";
import { unknownRestaurant } from "./restaurants";

const MINUTE = 60_000;

/** Minutes between two tables that become free. */
const TURN = 6;

/** Returns how many parties are ahead of a new one. */
const aheadAtFirst = (restaurant: Restaurant) =>
  restaurant.is("busy") ? 9 : restaurant.is("quiet") ? 0 : 4;

/** Returns how many parties are still ahead, or -1 if the party is seated. */
function placeOf(restaurant: Restaurant, { joinedAt, arrivedAt }: Party, now: number) {
  const served = Math.floor((now - joinedAt) / (TURN * MINUTE));
  const left = aheadAtFirst(restaurant) - served;
  // A party that hasn't checked in doesn't get a table.
  return left >= 0 || !arrivedAt ? Math.max(0, left) : -1;
}

function quoteFor(partiesAhead: number, partySize: number) {
  const exact = partiesAhead * TURN + (partySize > 6 ? 10 : 0);
  return { lowQuote: exact, highQuote: exact ? exact + 10 : 0, exactWaitTime: exact };
}

/** True if guests can join the waitlist now. */
function isOpen(call: Call, restaurant: Restaurant) {
  const now = call.world.clock.now();
  const today = localTime(restaurant, now);
  const hours = openHours(restaurant, today, now);
  return (
    restaurant.hasWaitlist &&
    !restaurant.is("waitlist closed") &&
    hours !== undefined &&
    today.format("HH:mm") < hours.closes
  );
}

function restaurantDetail(call: Call, restaurant: Restaurant) {
  const { restaurantName, atgRestaurantId, contactDetail, features } = recordOf(call, restaurant);
  return {
    restaurantName,
    atgRestaurantId,
    contactDetail,
    restaurantNumber: restaurant.number,
    waitlistEnabled: restaurant.hasWaitlist,
    waitlistUnavailableMessage: "The waitlist opens at 4 PM.",
    orderAheadEnabled: features.orderAheadEnabled,
    overrideNoWaitTime: false,
    disableQualityStore: features.disableQualityStory,
    partySizeInfo: { restMinPartySize: 1, restMaxPartySize: 10, restDefaultPartySize: 2 },
    promoInfo: {
      enableWebaheadPromo: false,
      webAheadPromoThreshold: 20,
      webAheadPromoMessage: "Enjoy a glass of wine while you wait.",
      webaheadPromoHomeMessage: "A glass of wine while you wait?",
    },
  };
}

function waitTimes(call: Call) {
  const restaurant = findRestaurant(call.session.brand, call.query.restaurantNum);
  if (!restaurant) return unknownRestaurant();
  const status = isOpen(call, restaurant) ? "AVAILABLE" : "UNAVAILABLE";
  return {
    waitTimeDetail: {
      restaurantDetail: restaurantDetail(call, restaurant),
      estimatedTime: { waitListAutoRemoveMinutes: 15 },
      waitListTimeDetails: Array.from({ length: 10 }, (_, index) => {
        const { lowQuote, highQuote } = quoteFor(aheadAtFirst(restaurant), index + 1);
        const waitTimeStatus = status === "AVAILABLE" && !highQuote ? "NO_WAIT" : status;
        return { partySize: index + 1, lowQuote, highQuote, waitTimeStatus };
      }),
    },
  };
}

function entry(call: Call, party: Party, restaurant: Restaurant) {
  const place = placeOf(restaurant, party, call.world.clock.now());
  return {
    waitListInfo: {
      restaurantDetail: restaurantDetail(call, restaurant),
      userDetail: party.visitor,
      waitListDetail: {
        waitListId: party.waitListId,
        visitId: party.visitId,
        partySize: party.partySize,
        waitListPositionValue: place + 1,
        ...quoteFor(Math.max(0, place), party.partySize),
      },
    },
  };
}

interface JoinRequest {
  restaurantNum: string;
  partySize: number;
  userDetail: WaitlistUser;
}

function join(call: Call) {
  const { world, session } = call;
  const { restaurantNum, partySize = 2, userDetail } = bodyOf<JoinRequest>(call);
  const restaurant = findRestaurant(session.brand, restaurantNum);
  if (!restaurant || !userDetail) return unknownRestaurant();
  if (!isOpen(call, restaurant))
    return apiFailure(400, "WL401", "The waitlist is closed right now.");
  const isWaiting = [...world.parties.values()].some(
    (party) =>
      !party.cancelled &&
      party.restaurant === restaurant.number &&
      party.visitor.phoneNumber === userDetail.phoneNumber &&
      statusOf(restaurant, party, world.clock.now()) === "NotYetArrived",
  );
  if (isWaiting) return apiFailure(400, "WL402", "You're already on this waitlist.");
  const id = world.nextId();
  const party: Party = {
    waitListId: `w${id}`,
    visitId: `v${id}`,
    token: `visit${id}${Math.floor(world.random() * 2 ** 40).toString(36)}`,
    restaurant: restaurant.number,
    partySize: Number(partySize),
    visitor: userDetail,
    joinedAt: world.clock.now(),
  };
  world.parties.set(party.waitListId, party);
  world.mails.push({
    to: userDetail.phoneNumber,
    subject: "You're on the waitlist. Check in here when you arrive.",
    link: `/wait-list?tkn=${party.token}`,
  });
  return entry(call, party, restaurant);
}

const withParty =
  (handler: (call: Call, party: Party, restaurant: Restaurant) => unknown) =>
  (call: Call): unknown => {
    const { waitlistId } = bodyOf<{ waitlistId: string }>(call);
    const party = call.world.parties.get(call.params.waitListId ?? waitlistId ?? "");
    const restaurant = party && findRestaurant(call.session.brand, party.restaurant);
    if (!party || !restaurant)
      return apiFailure(404, "WL404", "We can't find you on the waitlist.");
    const isOver = party.cancelled || placeOf(restaurant, party, call.world.clock.now()) < 0;
    return isOver ? { statusCode: 204 } : handler(call, party, restaurant);
  };

function statusOf(restaurant: Restaurant, party: Party, now: number) {
  if (party.cancelled) return "Cancelled";
  if (!party.arrivedAt) return "NotYetArrived";
  const place = placeOf(restaurant, party, now);
  return place < 0 ? "Seated" : place === 0 ? "Notified" : "Arrived";
}

const names = ["Abbott", "Brandt", "Castillo", "Diaz", "Ellis", "Fischer", "Gupta", "Hayes", "Ito"];

/** Returns the visit and the waitlist up to it. */
function visitResponse(call: Call, party: Party, restaurant: Restaurant) {
  const place = Math.max(0, placeOf(restaurant, party, call.world.clock.now()));
  const location = { corporationID: "7", number: String(restaurant.number) };
  const quoteAt = (ahead: number, partySize: number) => {
    const { lowQuote, highQuote, exactWaitTime } = quoteFor(ahead, partySize);
    return { lowTime: lowQuote, highTime: highQuote, exactTime: exactWaitTime };
  };
  const visit: Visit = {
    id: party.visitId,
    status: statusOf(restaurant, party, call.world.clock.now()),
    placeInWaitlist: place + 1,
    partySize: party.partySize,
    quote: quoteAt(place, party.partySize),
    guest: { guestID: party.waitListId, lastName: party.visitor.lastName },
    location,
    kind: "WebAhead",
  };
  const others = names.slice(0, place).map(
    (lastName, index): Visit => ({
      id: `other${index}`,
      status: index % 3 ? "Arrived" : "NotYetArrived",
      placeInWaitlist: index + 1,
      partySize: 2 + (index % 4),
      quote: quoteAt(index, 2),
      guest: { guestID: `other${index}`, lastName },
      location,
      kind: index % 2 ? "WalkIn" : "WebAhead",
    }),
  );
  return { visit, waitlist: { visits: { visit: [...others, visit] } } };
}

const fault = (FaultCode: string, Description: string, status = 400) =>
  new Reply(status, { Detail: [{ FaultCode, Description }] });

interface VisitRequest {
  visitID: string;
  location: { number: string };
}

const withVisit =
  (handler: (call: Call, party: Party, restaurant: Restaurant) => unknown) =>
  (call: Call): unknown => {
    const { visitID = call.query.visitID, location } = bodyOf<VisitRequest>(call);
    const number = location?.number ?? call.query.locNumber;
    const party = [...call.world.parties.values()].find(({ token, visitId, restaurant }) =>
      call.query.tokenID
        ? token === call.query.tokenID
        : visitId === visitID && String(restaurant) === String(number),
    );
    const restaurant = party && findRestaurant(call.session.brand, party.restaurant);
    if (!party || !restaurant) return fault("VISITSERVICE-404", "There is no such visit.", 404);
    return handler(call, party, restaurant);
  };

export const waitlistRoutes: Routes = {
  "GET GET_WAIT_TIME": waitTimes,
  "POST WAITLIST": join,
  "PUT WAITLIST": withParty((call, party, restaurant) => {
    const { partySize, userDetail } = bodyOf<JoinRequest>(call);
    party.partySize = Number(partySize ?? party.partySize);
    party.visitor = userDetail ?? party.visitor;
    return entry(call, party, restaurant);
  }),
  "GET GET_WAITLIST": withParty(entry),
  "DELETE GET_WAITLIST": withParty((_, party) => {
    party.cancelled = true;
    return { waitListInfo: { status: "cancelled" } };
  }),

  "GET GET_VISIT_BY_TOKEN": withVisit(visitResponse),
  "GET GET_VISIT_BY_VISIT_ID": withVisit(visitResponse),
  "POST CHECK_IN_VISIT": withVisit((call, party) => {
    if (party.cancelled) return fault("VISITSERVICE-602", "The visit is no longer active.");
    if (party.arrivedAt) return fault("VISITSERVICE-601", "The visit has already arrived.");
    party.arrivedAt = call.world.clock.now();
    return { responseStatus: { status: "SUCCESS" } };
  }),
  "POST CANCEL_VISIT": withVisit((_, party) => {
    if (party.cancelled) return fault("KRV-901", "The visit is no longer active.");
    party.cancelled = true;
    return { responseStatus: { status: "SUCCESS" } };
  }),
};
