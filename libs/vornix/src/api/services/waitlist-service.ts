import { getGUID, getTimeInUTC } from "vornix/foundation/identifiers";
import { t } from "vornix/foundation/texts";
import { fillPath } from "../address";
import type {
  VisitResponse,
  WaitlistEntry,
  WaitlistUser,
  WaitTimes,
} from "../types/waitlist-types";
import { refuseErrors, Service, unchanged } from "./service";

interface Party extends WaitlistUser {
  partySize: number;
}

interface JoinRequest extends Party {
  restaurantNum: string | number;
  eclubOptin?: boolean;
  signUpSource?: string;
}

/** Identifies a visit to a restaurant. */
interface VisitKey {
  concept: string;
  corporationId: string | number;
  locationNumber: string | number;
  visitId: string;
}

/** A restaurant's waitlist: joining and leaving it, and checking in on arrival. */
export class WaitlistService extends Service {
  createWaitlistUser({ eclubOptin, partySize, restaurantNum, signUpSource, ...user }: JoinRequest) {
    return this.call("POST WAITLIST", {
      notIdempotent: true,
      locale: true,
      body: {
        restaurantNum,
        partySize,
        eclubOptin,
        type: eclubOptin ? "subscription" : null,
        subscriptionStatus: eclubOptin ? "P" : null,
        signUpSource,
        userDetail: userDetail(user),
      },
      read: waitlistEntry,
    });
  }

  editWailist({ waitListId, partySize, ...user }: Party & { waitListId: string }) {
    return this.call("PUT WAITLIST", {
      notIdempotent: true,
      locale: true,
      body: { waitlistId: waitListId, partySize, userDetail: userDetail(user) },
      read: waitlistEntry,
    });
  }

  getWaitlistDetails({ waitListId }: { waitListId: string }) {
    return this.call("GET GET_WAITLIST", {
      address: (path) => fillPath(path, { waitListId }),
      locale: true,
      read: waitlistEntry,
    });
  }

  /** Resolves with true if the guest has left the waitlist. */
  deleteWaitlistDetails({ waitListId }: { waitListId: string }) {
    return this.call("DELETE GET_WAITLIST", {
      notIdempotent: true,
      address: (path) => fillPath(path, { waitListId }),
      locale: true,
      read: (body: WaitlistResponse) => {
        refuseErrors(body);
        return body.waitListInfo?.status === "cancelled";
      },
    });
  }

  getWaitTime({ restaurantNum }: { restaurantNum: string | number }) {
    return this.call("GET GET_WAIT_TIME", {
      locale: true,
      query: { restaurantNum },
      read: (body: { errors?: unknown; waitTimeDetail?: WaitTimes }) => {
        refuseErrors(body);
        return body.waitTimeDetail;
      },
    });
  }

  getVisitByVisitID({ visitId, ...visit }: VisitKey) {
    return this.call<VisitResponse>("GET GET_VISIT_BY_VISIT_ID", {
      query: { corpCode: visit.corporationId, locNumber: visit.locationNumber, visitID: visitId },
      headers: { ...restaurantHeaders(visit), ...requestHeaders() },
      failure: unchanged,
    });
  }

  getVisitByToken({ tokenId, concept }: { tokenId: string; concept: string }) {
    return this.call<VisitResponse>("GET GET_VISIT_BY_TOKEN", {
      query: { tokenID: tokenId },
      headers: { Concept: concept, ...requestHeaders() },
      failure: unchanged,
    });
  }

  checkInVisit(visit: VisitKey) {
    return this.call<{ responseStatus?: { status?: string } }>("POST CHECK_IN_VISIT", {
      notIdempotent: true,
      headers: restaurantHeaders(visit),
      body: visitBody(visit),
      failure: unchanged,
    });
  }

  cancelVisit({
    checkVisitArrivalStatus,
    ...visit
  }: VisitKey & { checkVisitArrivalStatus?: unknown }) {
    return this.call("POST CANCEL_VISIT", {
      notIdempotent: true,
      headers: restaurantHeaders(visit),
      body: { ...visitBody(visit), checkVisitArrivalStatus },
      failure: unchanged,
    });
  }
}

interface WaitlistResponse {
  errors?: unknown;
  statusCode?: number | string;
  waitListInfo?: WaitlistEntry;
}

function waitlistEntry(body: WaitlistResponse) {
  refuseErrors(body);
  if (Number(body.statusCode) === 204) {
    throw new Error(t("errors.waitlist.expired", "This Waitlist has expired."));
  }
  return body.waitListInfo;
}

const userDetail = ({ email, firstName, lastName, phoneNumber }: WaitlistUser) => ({
  email,
  firstName,
  lastName,
  phoneNumber,
});

const requestHeaders = () => ({
  sourceSystem: "KV",
  channel: "MICROSITE",
  timestamp: getTimeInUTC(),
  trackingID: getGUID(),
});

const restaurantHeaders = (visit: Omit<VisitKey, "visitId">) => ({
  Concept: visit.concept,
  CorporationID: String(visit.corporationId),
  LocationNumber: String(visit.locationNumber),
});

function visitBody({ corporationId, locationNumber, concept, visitId }: VisitKey) {
  const location = { corporationID: corporationId, number: locationNumber };
  return {
    header: { ...requestHeaders(), location: { ...location, concept } },
    location,
    visitID: visitId,
  };
}
