import type {
  GuestAuthentication,
  Locker,
  LockerHistory,
  Lockers,
} from "../types/wine-locker-types";
import { anyBody, type Call, type Request, Service, unchanged } from "./service";

const certificate = { commonCert: "true", upgradeCommonCert: "false" };

/** Most calls need the spelling "enviroment". */
const fixed = { conceptCode: "QN", enviroment: "stg1", ...certificate };

type Token = string | undefined;

/** The guest's wine lockers. Most calls need the token from `guestAuthentication`. */
export class WineLockerService extends Service {
  guestAuthentication(guest: object) {
    return this.ask<GuestAuthentication>("POST GUEST_AUTHENTICATION", {
      query: fixed,
      body: guest,
    });
  }

  getWineLockerDetails(lockerID: number | string, userToken: Token) {
    return this.ask<Locker>("GET WINE_LOCKER_DETAILS", {
      userToken,
      query: { ...fixed, lockerID, populateWines: "yes" },
    });
  }

  getLockersByOwner(lockerOwnerID: string, userToken: Token) {
    return this.ask<Lockers>("POST WINE_LOCKERS_BY_OWNER", {
      userToken,
      query: fixed,
      headers: { customTimeout: "40000" },
      body: { lockerOwnerID },
    });
  }

  getLockersByLocation(location: object) {
    const { conceptCode, enviroment: environment } = fixed;
    return this.ask<Lockers>("POST WINE_LOCKERS_BY_LOCATION", {
      query: { conceptCode, environment, ...certificate },
      headers: { customTimeout: "40000" },
      body: location,
    });
  }

  getWineLockerHistory(lockerID: number | string, userToken: Token) {
    const conceptCode = this.client.config.getConceptCode();
    return this.ask<LockerHistory>("GET WINE_LOCKER_HISTORY", {
      userToken,
      query: { ...fixed, lockerID, conceptCode },
    });
  }

  addWineToLocker(wine: { venueWineID?: string | number }, userToken: Token) {
    return this.ask("POST ADD_WINE_TO_LOCKER", {
      notIdempotent: true,
      userToken,
      query: { ...fixed, lockerWineID: wine.venueWineID },
      body: wine,
    });
  }

  addKeyholder(invitation: object, userToken: Token) {
    return this.ask("PUT ADD_KEYHOLDER", {
      notIdempotent: true,
      userToken,
      query: fixed,
      body: invitation,
    });
  }

  removeKeyholder(keyholder: object, userToken: Token) {
    return this.ask("PUT REMOVE_KEYHOLDER", {
      notIdempotent: true,
      userToken,
      query: fixed,
      body: keyholder,
    });
  }

  changeLockerVisibility(lockerID: number | string, visibility: string, userToken: Token) {
    return this.ask("PUT WINE_LOCKER_CHANGE_VISIBILITY", {
      notIdempotent: true,
      userToken,
      query: fixed,
      body: { lockerID, visibility },
    });
  }

  createGift(gift: object, userToken: Token) {
    const { conceptCode, enviroment } = fixed;
    return this.ask("POST WINE_LOCKERS_CREATE_GIFT", {
      notIdempotent: true,
      userToken,
      query: { conceptCode, enviroment },
      body: { ...gift },
    });
  }

  acceptGift(giftID: number | string, isAccepted: string, userToken: Token) {
    return this.ask("PUT ACCEPT_GIFT", {
      notIdempotent: true,
      userToken,
      locale: undefined,
      query: { conceptCode: this.client.config.getConceptCode(), ...certificate },
      body: { giftID, isAccepted },
    });
  }

  private ask<Body = unknown>(
    request: Request,
    { userToken, headers, ...call }: Call<Body | null, Body | null> & { userToken?: Token },
  ) {
    return this.call(request, {
      locale: true,
      headers: { ...headers, ...(userToken && { userToken }) },
      read: anyBody<Body | null>,
      failure: unchanged,
      ...call,
    });
  }
}
