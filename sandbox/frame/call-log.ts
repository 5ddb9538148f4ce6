import type { EndpointKey } from "vornix/api/endpoints";
import type { Effect } from "./faults";

export interface LoggedCall {
  endpoints: readonly EndpointKey[];
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  session: string;
  status?: number;
  /** True if the service carried the call out without an error, even if the response got lost. */
  succeeded: boolean;
  fault?: Effect["effect"];
}

/** The calls that `submittedTwice` checks. */
const submissions: readonly `${string} ${EndpointKey}`[] = [
  "POST SUBMIT_ORDER",
  "POST GC_SUBMIT_ORDER",
  "POST MOBILE_PAY_PAYMENT_API",
  "POST EXTERNAL_DELIVERY_CREATE",
  "POST WAITLIST",
  "POST RESERVATIONS",
  "POST PRIVATE_DINING",
  "POST GROUP_DINING",
  "PUT CURBSIDE_CHECK_IN_API",
  "POST WINE_LOCKERS_CREATE_GIFT",
];

const isSubmission = ({ method, endpoints }: Pick<LoggedCall, "method" | "endpoints">) =>
  endpoints.some((key) => submissions.includes(`${method} ${key}`));

export class CallLog {
  readonly all: LoggedCall[] = [];

  to(endpoint: EndpointKey, method?: string) {
    return this.all.filter(
      (call) => call.endpoints.includes(endpoint) && (!method || call.method === method),
    );
  }

  /**
   * Returns submissions that succeeded again in the same session for the same order or body, such
   * as a double press that paid twice. Retries don't count.
   */
  submittedTwice() {
    const seen = new Set<string>();
    return this.all.filter((call) => {
      if (!call.succeeded || !isSubmission(call) || call.headers["x-retry-count"]) return false;
      const body = call.body as { orderId?: string } | undefined;
      const subject = body?.orderId ?? call.query.orderId ?? JSON.stringify(call.body);
      const mark = [call.session, call.method, call.path, subject].join(" ");
      if (seen.has(mark)) return true;
      seen.add(mark);
      return false;
    });
  }

  clear() {
    this.all.length = 0;
  }
}
