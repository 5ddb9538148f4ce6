import type { EndpointKey } from "vornix/api/endpoints";
import type { Random } from "./random";

/** What can go wrong with a call on its way to the services and back. */
export type Effect =
  /** Answered after `delay` milliseconds. */
  | { effect: "slow"; delay: number }
  /** Carried out at once, but the answer, true at that time, comes after so many milliseconds. */
  | { effect: "late"; delay: number }
  /** Arrives, is not carried out and never answered. */
  | { effect: "silent" }
  /** Refused with an HTTP status and the body of an `/api` failure, or another body. */
  | { effect: "refused"; status?: number; code?: string; message?: string; body?: unknown }
  /** Carried out, but the answer is a page of a proxy, half of the JSON, or nothing at all. */
  | { effect: "broken"; as?: "page" | "half" | "empty" }
  /** The connection fails before the call arrives. */
  | { effect: "unreachable" }
  /** Carried out, but the connection fails before the answer arrives. */
  | { effect: "lost" }
  /** A gateway gives up on it at once, and the service carries it out after so many milliseconds. */
  | { effect: "abandoned"; status?: 502 | 504; delay: number }
  /** Arrives twice; the second answer counts. */
  | { effect: "doubled" };

export type Fault = Effect & {
  /** A key of the endpoint table; every endpoint without one. */
  endpoint?: EndpointKey;
  method?: "GET" | "POST" | "PUT" | "DELETE";
  /** How many calls it meets before it ends by itself; all without a number. */
  times?: number;
  /** The share of the calls that it meets, from 0 to 1. */
  chance?: number;
};

/** The caller hears a gateway in place of the service. */
export const isGatewayAnswer = (fault?: Fault) =>
  fault?.effect === "abandoned" || (fault?.effect === "broken" && fault.as !== "half");

/** The switches by which a test, or someone who looks at the preview, disturbs the services. */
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

  /** The fault that meets a call, if any; it counts as used up by one. */
  meet(endpoints: readonly EndpointKey[], method: string): Fault | undefined {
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
