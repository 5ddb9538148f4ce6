import type { Sandbox } from "../sandbox";
import { addMember } from "../world/guests";
import type { World } from "../world/world";
import { bodyOf } from "./call";
import { messageKeys } from "./encrypted-body";
import type { Fault } from "./faults";
import { apiFailure } from "./http";
import type { Routes } from "./router";

const overview = (sandbox: Sandbox) => ({
  now: new Date(sandbox.clock.now()).toISOString(),
  faults: sandbox.faults.list(),
  mails: sandbox.world.mails,
  // Leave out headers and bodies: they hold tokens and passwords.
  calls: sandbox.calls.all.map(({ method, path, status, fault }) => ({
    method,
    path,
    status,
    fault,
  })),
});

/** Returns the stored payments, placed orders and reservations, for browser tests. */
const records = ({ world }: Sandbox) => ({
  charges: world.payments.charges,
  placedOrders: [...world.orders.values()]
    .filter(({ placed }) => placed)
    .map(({ id, restaurant, placed }) => ({
      id,
      restaurant,
      isCheckedIn: Boolean(placed?.checkIn),
    })),
  bookings: [...world.bookings.values()],
});
export type Records = ReturnType<typeof records>;

/** Routes that show and change the state of the sandbox itself. */
export const controlRoutes = (sandbox: Sandbox): Routes => ({
  "GET /sandbox": () => overview(sandbox),
  "GET /sandbox/records": () => records(sandbox),
  "GET /sandbox/keys": () => ({ RSAPublicKey: messageKeys().publicKey }),
  "POST /sandbox/reset": () => {
    sandbox.reset();
    return overview(sandbox);
  },
  /** Adds a member for a browser test, and returns the e-mail address. */
  "POST /sandbox/members": () => {
    const email = `ana.${sandbox.world.nextId()}@example.com`;
    addMember(sandbox.world, { login: email });
    return { email };
  },
  /**
   * Sets the clock: `{ "to": "2026-05-01T18:00:00Z" }`.
   * Or advances it: `{ "minutes": 20 }`, also days, hours and seconds.
   */
  "POST /sandbox/clock": (call) => {
    const { to, ...step } = bodyOf<{ to: string; minutes: number }>(call);
    if (to && Number.isNaN(Date.parse(to))) return apiFailure(400, "BAD_MOMENT", "Unknown moment");
    if (to) sandbox.clock.moveTo(to);
    sandbox.clock.advance(step);
    return overview(sandbox);
  },
  /**
   * Makes an order due in some minutes, without moving the clock:
   * `{ "orderId": "o7", "minutes": 10 }`.
   */
  "POST /sandbox/due": (call) => {
    const { orderId = "", minutes = 0 } = bodyOf<{ orderId: string; minutes: number }>(call);
    const order = sandbox.world.orders.get(orderId);
    if (!order) return apiFailure(404, "NO_ORDER", "Unknown order");
    order.due = sandbox.clock.now() + minutes * 60_000;
    if (order.placed) order.placed.at = Math.min(order.placed.at, order.due - 60 * 60_000);
    return overview(sandbox);
  },
  /**
   * Sets the error for orders that are submitted again after they were placed:
   * `{ "code": "sessionExpired" }`, also with a message and a status. `{}` restores the default.
   */
  "POST /sandbox/copies": (call) => {
    const refusal = bodyOf<NonNullable<World["resubmitError"]>>(call);
    const { code, message = "This order can't be placed.", status = 400 } = refusal;
    sandbox.world.resubmitError = code ? { code, message, status } : undefined;
    return overview(sandbox);
  },
  "POST /sandbox/faults": (call) => {
    sandbox.faults.add(call.body as Fault);
    return overview(sandbox);
  },
  "DELETE /sandbox/faults": () => {
    sandbox.faults.clear();
    return overview(sandbox);
  },
});
