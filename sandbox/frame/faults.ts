import type { EndpointKey } from "vornix/api/endpoints";
import type { Random } from "./random";

/** What can go wrong with a call on its way to the services and back. */
export type Effect =
  /** Carried out only after `delay` milliseconds. */
  | { effect: "slow"; delay: number }
  /** Carried out at once, but the response arrives `delay` milliseconds later. */
  | { effect: "late"; delay: number }
  /** Not carried out, and never gets a response. */
  | { effect: "silent" }
  /** Not carried out. The response is an `/api` error, or the given body. */
  | { effect: "refused"; status?: number; code?: string; message?: string; body?: unknown }
  /** Carried out, but the response is a proxy's HTML page, half of the JSON, or empty. */
  | { effect: "broken"; as?: "page" | "half" | "empty" }
  /** The connection fails before the call arrives. */
  | { effect: "unreachable" }
  /** Carried out, but the connection fails before the response arrives. */
  | { effect: "lost" }
  /**
   * A gateway returns an error at once, and the service carries the call out `delay` milliseconds
   * later.
   */
  | { effect: "abandoned"; status?: 502 | 504; delay: number }
  /** The request arrives twice. The caller gets the response to the second. */
  | { effect: "doubled" };

export type Fault = Effect & {
  /** The only endpoint that the fault affects. */
  endpoint?: EndpointKey;
  method?: "GET" | "POST" | "PUT" | "DELETE";
  /** Ends the fault after it has affected this many calls. */
  times?: number;
  /** The probability that the fault affects a call, from 0 to 1. */
  chance?: number;
};

/** True if the caller gets a gateway's page or an empty body instead of the service's response. */
export const isGatewayResponse = (fault?: Fault) =>
  fault?.effect === "abandoned" || (fault?.effect === "broken" && fault.as !== "half");

export class Faults {
  private active: Fault[] = [];

  constructor(private readonly random: Random) {}

  /** Returns a function that ends the fault. */
  add(fault: Fault) {
    const own = { ...fault };
    this.active.push(own);
    return () => {
      this.active = this.active.filter((other) => other !== own);
    };
  }

  clear() {
    this.active = [];
  }

  list(): readonly Fault[] {
    return this.active;
  }

  /** Returns the fault for a call, if any, and counts down its `times`. */
  match(endpoints: readonly EndpointKey[], method: string): Fault | undefined {
    const fault = this.active.find(
      ({ endpoint, method: only, chance = 1 }) =>
        (!endpoint || endpoints.includes(endpoint)) &&
        (!only || only === method) &&
        (chance >= 1 || this.random() < chance),
    );
    if (fault?.times !== undefined && --fault.times <= 0) {
      this.active = this.active.filter((other) => other !== fault);
    }
    return fault;
  }
}
