import { bodyOf, type Call } from "../frame/call";
import { apiFailure } from "../frame/http";
import type { Routes } from "../frame/router";

interface Subscription {
  subscriptionStatus: "P" | "U";
  userInfo: { email: string };
}

/** Adds a guest to the e-mail club, or removes them. */
function subscribe(call: Call) {
  const { world, session } = call;
  const { subscriptionStatus, userInfo } = bodyOf<Subscription>(call);
  const email = userInfo?.email?.trim().toLowerCase();
  if (!email) return apiFailure(400, "EC401", "Please enter your e-mail address.");
  const member = `${session.brand} ${email}`;
  const guestAlreadySubscribed = world.clubMembers.has(member);
  if (subscriptionStatus === "U") world.clubMembers.delete(member);
  else world.clubMembers.add(member);
  return { statusCode: 200, statusMessage: "Success", guestAlreadySubscribed };
}

const thanks = { statusCode: 200, statusMessage: "Success" };

export const engagementRoutes: Routes = {
  "POST JOIN_ECLUB": subscribe,
  "POST CONTACT_US": () => thanks,

  // Gift card shop
  "GET GC_SESSION_INIT": ({ world }) => ({
    orderLockedForFraudSuspicion: false,
    korvelSessionContext: { orderLockedForFraudSuspicion: false },
    giftCardURL: "/gift-cards",
    paymentCorrelationId: `GC${world.nextId()}`,
    fullAVSmerchantID: "sandbox-full",
    partialAVSmerchantID: "sandbox-partial",
  }),
  "POST GC_SUBMIT_ORDER": ({ world }) => ({
    successResponse: { order: { orderId: `g${world.nextId()}`, orderStatus: "SUBMITTED" } },
  }),
};
