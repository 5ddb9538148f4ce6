import { bodyOf, type Call } from "../frame/call";
import { commerceFault } from "../frame/http";
import type { Routes } from "../frame/router";
import { findGuest, type Guest } from "../world/guests";
import { type Bottle, type Cellar, cellarOf, type Gift, type Locker } from "../world/lockers";
import { findRestaurant } from "../world/restaurants";
import { type CellarWine, findWine, pairings, wines } from "../world/wines";

const pictureOf = (call: Call, wine?: CellarWine) =>
  wine && `${call.origin}/pictures/food/${wine.picture}.webp`;

const wineRecord = (call: Call, wine: CellarWine) => ({
  wineID: wine.id,
  name: wine.name,
  vintage: wine.vintage,
  varietalName: wine.varietal,
  flavorName: wine.flavor,
  regionName: wine.region,
  subregionName: wine.subregion,
  countryName: wine.country,
  bottlePrice: wine.price,
  bottleSize: wine.size,
  imageUrl: pictureOf(call, wine),
  tastingNotes: wine.notes,
  badges: wine.badges.map((name) => ({ name })),
  winePairingCodes: wine.pairings.map((winePairingCode) => ({
    winePairingCode,
    name: pairings[winePairingCode],
  })),
});

function bottleRecord(call: Call, bottle: Bottle) {
  const wine = findWine(bottle.wine);
  return {
    id: bottle.id,
    lockerWineID: bottle.id,
    venueWineID: bottle.wine,
    genomeWineID: bottle.wine,
    addStatus: bottle.addStatus,
    consumeStatus: bottle.consumed ? "Confirmed" : "None",
    createDate: new Date(bottle.addedAt).toISOString(),
    isStealth: false,
    name: wine?.name,
    vintage: wine?.vintage,
    varietalName: wine?.varietal,
    bottleSize: wine?.size,
    imageUrl: pictureOf(call, wine),
  };
}

const held = ({ bottles }: Locker) => bottles.filter(({ consumed }) => !consumed);

const lockerRecord = (call: Call, locker: Locker) => ({
  lockerID: locker.id,
  name: locker.name,
  visibility: locker.isPublic ? "Public" : "Private",
  locationID: String(locker.restaurant),
  venueNameForUI: findRestaurant(call.session.brand, locker.restaurant)?.place.name,
  wineCount: held(locker).length,
  lockerOwners: [
    { ...locker.owner, lockerOwnerType: "Primary", consumeCount: 0 },
    ...locker.keyHolders.map((keyHolder) => ({
      ...keyHolder,
      lockerOwnerType: "KeyHolder",
      consumeCount: 0,
    })),
  ],
  lockerWines: held(locker).map((bottle) => bottleRecord(call, bottle)),
});

function giftRecord(gift: Gift) {
  const { owner } = gift.from;
  return {
    giftID: gift.id,
    status: gift.status,
    createDate: new Date(gift.sentAt).toISOString(),
    giftMessage: gift.message,
    bottleCount: gift.bottles.length,
    gifterFirstName: owner.firstName,
    gifterLastName: owner.lastName,
    recipientFirstName: gift.recipient.firstName,
    recipientLastName: gift.recipient.lastName,
    giftWines: gift.bottles.map(({ wine: id }) => {
      const wine = findWine(id);
      return {
        genomeWineID: id,
        name: wine?.name,
        region: wine?.region,
        vintage: wine?.vintage,
        varietal: wine?.varietal,
        bottleSize: wine?.size,
      };
    }),
  };
}

const fault = (code: string, message: string, status = 400) => commerceFault(code, message, status);

/** Returns an error to callers without a locker token, which differs from the access token. */
const asMember =
  (handler: (call: Call, guest: Guest, cellar: Cellar) => unknown) =>
  (call: Call): unknown => {
    const guest = call.world.guests.get(
      call.world.lockerTokens.get(call.headers.usertoken ?? "") ?? "",
    );
    if (!guest) return fault("notAuthenticated", "Please sign in to your locker.", 403);
    return handler(call, guest, cellarOf(call.world, call.session.brand));
  };

const mayOpen = ({ owner, keyHolders }: Locker, { login }: Guest) =>
  [owner, ...keyHolders].some(({ email }) => email === login);

/** Returns an error unless the guest owns the locker or holds a key to it. */
const withLocker = <Body extends object = object>(
  handler: (call: Call, locker: Locker, body: Partial<Body>, cellar: Cellar) => unknown,
) =>
  asMember((call, guest, cellar) => {
    const body = bodyOf<Body & { lockerID: number }>(call);
    const id = body.lockerID ?? call.query.lockerID;
    const locker = cellar.lockers.find((known) => known.id === Number(id));
    if (!locker || !mayOpen(locker, guest))
      return fault("lockerNotFound", "This isn't your locker.", 404);
    return handler(call, locker, body, cellar);
  });

const done = { status: "success" };

interface GiftRequest {
  lockerWineIDs: number[];
  bottleCount: number;
  gifteeEmail: string;
  recipientFirstName: string;
  recipientLastName: string;
  recipientLockerID: number | string;
  giftMessage: string;
}

const createGift = withLocker<GiftRequest>((call, locker, request, { gifts, lockers }) => {
  const chosen = locker.bottles.find(({ id }) => id === Number(request.lockerWineIDs?.[0]));
  const same = held(locker).filter(({ wine }) => wine === chosen?.wine);
  const count = Number(request.bottleCount ?? 1);
  if (!chosen || same.length < count) return fault("notEnoughWine", "There aren't enough bottles.");
  const target = lockers.find(({ id }) => id === Number(request.recipientLockerID));
  const given = same.slice(0, count);
  locker.bottles = locker.bottles.filter((bottle) => !given.includes(bottle));
  const gift: Gift = {
    id: call.world.nextId(),
    from: locker,
    bottles: given,
    status: "Originated" as const,
    toEmail: (target?.owner.email ?? request.gifteeEmail ?? "").toLowerCase(),
    toLocker: target?.id,
    recipient: {
      firstName: target?.owner.firstName ?? request.recipientFirstName ?? "",
      lastName: target?.owner.lastName ?? request.recipientLastName ?? "",
    },
    message: request.giftMessage ?? "",
    sentAt: call.world.clock.now(),
  };
  gifts.push(gift);
  call.world.mails.push({ to: gift.toEmail, subject: "Someone has sent you wine" });
  return { ...done, giftID: gift.id };
});

export const wineRoutes: Routes = {
  "GET GET_WINE_LIST": (call) => ({ wines: wines.map((wine) => wineRecord(call, wine)) }),

  "POST GUEST_AUTHENTICATION": (call) => {
    const guest = findGuest(call.world, bodyOf<{ email: string }>(call).email);
    if (!guest) return fault("unknownGuest", "There is no locker for this guest.", 403);
    const token = `locker-${call.world.nextId()}-${Math.floor(call.world.random() * 2 ** 40).toString(36)}`;
    call.world.lockerTokens.set(token, guest.id);
    return { token, userID: guest.id };
  },

  "POST WINE_LOCKERS_BY_OWNER": asMember((call, guest, { lockers }) => ({
    lockers: lockers
      .filter((locker) => mayOpen(locker, guest))
      .map((locker) => lockerRecord(call, locker)),
  })),
  "POST WINE_LOCKERS_BY_LOCATION": (call) => {
    const { locationID } = bodyOf<{ locationID: string }>(call);
    const { lockers } = cellarOf(call.world, call.session.brand);
    return {
      lockers: lockers
        .filter(({ isPublic, restaurant }) => isPublic && String(restaurant) === String(locationID))
        .map((locker) => lockerRecord(call, locker)),
    };
  },
  "GET WINE_LOCKER_DETAILS": withLocker(lockerRecord),

  "POST ADD_WINE_TO_LOCKER": withLocker<{ venueWineID: string; count: number }>(
    ({ world }, locker, { venueWineID, count = 1 }) => {
      const wine = findWine(String(venueWineID));
      if (!wine) return fault("unknownWine", "This wine isn't on our list.");
      for (let bottle = 0; bottle < Number(count); bottle += 1) {
        const addedAt = world.clock.now();
        locker.bottles.push({ id: world.nextId(), wine: wine.id, addedAt, addStatus: "Pending" });
      }
      return done;
    },
  ),
  "PUT ADD_KEYHOLDER": withLocker<{
    invitees: { email: string; firstName: string; lastName: string }[];
  }>(({ world }, locker, { invitees = [] }) => {
    for (const invitee of invitees) {
      const email = invitee.email.toLowerCase();
      if (locker.keyHolders.some((known) => known.email === email)) {
        return fault("alreadyKeyHolder", "This person has a key already.");
      }
      locker.keyHolders.push({ ...invitee, email, userID: String(world.nextId()) });
    }
    return done;
  }),
  "PUT REMOVE_KEYHOLDER": withLocker<{ userID: string }>((_, locker, { userID }) => {
    locker.keyHolders = locker.keyHolders.filter((known) => known.userID !== String(userID));
    return done;
  }),
  "PUT WINE_LOCKER_CHANGE_VISIBILITY": withLocker<{ visibility: string }>(
    (_, locker, { visibility }) => {
      locker.isPublic = visibility === "Public";
      return done;
    },
  ),

  "GET WINE_LOCKER_HISTORY": withLocker((call, locker, _, { gifts }) => ({
    wineHistory: locker.bottles.map((bottle) => bottleRecord(call, bottle)),
    giftHistory: gifts.filter(({ from }) => from === locker).map(giftRecord),
    receivedGiftHistory: gifts
      .filter(({ toEmail }) => toEmail === locker.owner.email)
      .map(giftRecord),
  })),
  "POST WINE_LOCKERS_CREATE_GIFT": createGift,
  "PUT ACCEPT_GIFT": asMember((call, guest, { gifts, lockers }) => {
    const { giftID, isAccepted } = bodyOf<{ giftID: string; isAccepted: string | boolean }>(call);
    const gift = gifts.find(
      ({ id, toEmail }) => String(id) === String(giftID) && toEmail === guest.login,
    );
    if (gift?.status !== "Originated")
      return fault("giftNotFound", "This gift is no longer open.", 404);
    gift.status = String(isAccepted) === "true" ? "Accepted" : "Declined";
    const target =
      gift.status === "Accepted"
        ? (lockers.find(({ id }) => id === gift.toLocker) ??
          lockers.find(({ owner }) => owner.email === guest.login))
        : gift.from;
    target?.bottles.push(...gift.bottles);
    return done;
  }),
};
