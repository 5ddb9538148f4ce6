import type { Clock } from "../frame/clock";
import type { Random } from "../frame/random";
import type { Session } from "./session";

/** Everything that the services know and that changes with what guests do. */
export interface World {
  clock: Clock;
  random: Random;
  /** A number that nothing else in this world has. */
  nextId(): number;
  sessions: Map<string, Session>;
}

export function createWorld(clock: Clock, random: Random): World {
  let lastId = 1000;
  return {
    clock,
    random,
    nextId: () => ++lastId,
    sessions: new Map(),
  };
}
