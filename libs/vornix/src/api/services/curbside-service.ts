import moment from "moment";
import { handle } from "vornix/foundation/handle";
import { getGUID, getTimeInUTC } from "vornix/foundation/identifiers";
import type { CheckSummary, VicinityNotice } from "../types/curbside-types";
import { asList, errorBodyOf } from "./cart/commerce-errors";
import { anyBody, Service, unchanged } from "./service";

/** Longer tokens belong to the second version of the service. */
const longestFirstVersionToken = 12;

/** The progress of placed orders, and the guest's arrival. */
export class CurbsideService extends Service {
  /**
   * Loads an order's progress. If the call fails or the response has no summary, retries at once,
   * up to `retryCount` times.
   */
  async getCheckSummary(
    tkn: string | undefined,
    retryCount = 2,
    failsFast = false,
  ): Promise<CheckSummary | null> {
    const isSecondVersion = (tkn?.length ?? 0) > longestFirstVersionToken;
    const [failure, response] = await handle(
      this.call(
        isSecondVersion ? "GET CURBSIDE_CHECK_SUMMARY_APIv2" : "GET CURBSIDE_CHECK_SUMMARY_API",
        {
          query: { tkn },
          failsFast,
          headers: { timeStamp: getTimeInUTC(), sourceSystem: "KV", trackingID: getGUID() },
          read: anyBody<CheckSummary | null>,
          failure: unchanged,
        },
      ),
    );
    if (response?.orderSummary) return withLocalTimes(response);
    return this.handleCheckSummaryError(response ?? null, failure, retryCount, tkn, failsFast);
  }

  handleCheckSummaryError(
    response: CheckSummary | null,
    failure: unknown,
    retryCount: number,
    tkn: string | undefined,
    failsFast = false,
  ) {
    if (retryCount > 0) return this.getCheckSummary(tkn, retryCount - 1, failsFast);
    if (failure) throw failure;
    return response;
  }

  checkIn(checkin: object, channel: string) {
    return this.call<{ header?: { timeStamp?: string } }>("PUT CURBSIDE_CHECK_IN_API", {
      notIdempotent: true,
      body: { header: { ...requestHeader(), sourceSystem: "KV", channel }, ...checkin },
      failure: unchanged,
    });
  }

  /** Never rejects. After a failure, retries at once, up to `retryCount` times. */
  async notifyGuestAtRestaurantVicinity(notice: VicinityNotice, retryCount = 3): Promise<unknown> {
    const [failure, response] = await handle(
      this.call("PUT GUEST_AT_RESTAURANT_VICINITY", {
        headers: {
          CorporationID: notice.corporationID,
          LocationNumber: notice.locationNumber,
          Concept: notice.concept,
        },
        body: vicinityBody(notice),
        read: anyBody<unknown>,
        failure: unchanged,
      }),
    );
    if (!failure) return response;
    if (retryCount > 0) return this.notifyGuestAtRestaurantVicinity(notice, retryCount - 1);
  }

  getFaultCodesCheckSummary(failure: unknown) {
    const body = errorBodyOf<{ Detail?: Fault | Fault[] }>(failure);
    return (asList(body?.Detail) ?? []).map((fault) => fault.FaultCode || fault.Description);
  }
}

interface Fault {
  FaultCode?: string;
  Description?: string;
}

const requestHeader = () => ({ transactionTrackingID: getGUID(), timeStamp: getTimeInUTC() });

const vicinityBody = (notice: VicinityNotice) => ({
  header: {
    ...requestHeader(),
    IPAddress: notice.ipAddress,
    source: { system: "KV", device: { Uuid: notice.deviceId }, user: notice.user },
    channel: notice.channel,
  },
  corporationID: notice.corporationID,
  locationNumber: notice.locationNumber,
  orderIDs: notice.orderIDs,
  action: notice.action,
  geographicCoordinate: notice.userLocation,
});

/** Converts times to dates. The server marks the restaurant's local time as UTC. */
function withLocalTimes({ orderSummary, ...response }: CheckSummary): CheckSummary {
  const local = { ...orderSummary };
  for (const field of ["orderDateTime", "pickUpDateTime", "checkInDateTime"] as const) {
    const time = local[field];
    if (time) local[field] = moment.utc(time, moment.ISO_8601).local(true).toDate();
  }
  return { ...response, orderSummary: local };
}
