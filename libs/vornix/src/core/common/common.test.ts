import { runInAction } from "mobx";
import { beforeEach, expect, it, vi } from "vitest";
import { DELIVERY_TIME_UPDATED_USER_DECISION as Decision } from "vornix/foundation/delivery-dialogs";
import { openTestApp } from "../testing/test-app";

let app: ReturnType<typeof openTestApp>;
const common = () => app.root.common;
const sessionKey = "CURRENT_USER_SESSION_ID";

beforeEach(() => {
  app = openTestApp();
});

const visit = (sessionID: string | null, minutes?: number) =>
  JSON.stringify({ sessionID, timestamp: minutes && String(Date.now() - minutes * 60_000) });

it.each([
  ["nineteen minutes old", () => visit("a1", 19), true],
  ["twenty minutes old", () => visit("a1", 20), false],
  ["without an id", () => visit(null, 1), false],
  ["without a time", () => visit("a1"), false],
  ["unreadable", () => "{broken", false],
])("continues a stored analytics session only if it is valid: %s", async (_, stored, goesOn) => {
  app.phone.texts.local.set(sessionKey, stored());
  await app.root.init();
  await common().trackSession();
  const { sessionIdData } = app.root.user.analyticsModel;
  expect(sessionIdData?.sessionID).toMatch(goesOn ? "a1" : /^[\da-f]{16}$/);
  expect(JSON.parse(app.phone.texts.local.get(sessionKey) ?? "")).toEqual(sessionIdData);
});

it("resolves all pending questions with the guest's choice when the dialog closes", async () => {
  const answers = [1, 2].map(() => common().waitForUserChoiceTOGODeliveryTimeChange());
  common().setUserChoiceForDeliveryTimeUpdate(Decision.SWITCH);
  common().showDeliveryErrorPopUp(null);
  expect(await Promise.all(answers)).toEqual([Decision.SWITCH, Decision.SWITCH]);

  const next = common().waitForUserChoiceTOGODeliveryTimeChange();
  common().showDeliveryErrorPopUp(null);
  expect(await next).toBeNull();
});

it("opens the checkout's next step only if the current one is valid", () => {
  const scrollToElement = vi.spyOn(app.phone.platform, "scrollToElement");
  const { accordionModel: steps } = common();
  const { orderAndPickupStep: first } = steps.model;
  runInAction(() => Object.assign(first, { isValid: false, ref: "the first step" }));
  steps.goToOrderSummaryStep();
  expect(scrollToElement).toHaveBeenCalledWith("the first step");
  expect(first).toMatchObject({ isOpen: true, isSubmitted: true });
  runInAction(() => Object.assign(first, { isValid: true }));
  steps.goToOrderSummaryStep();
  expect(first.isOpen).toBe(false);
  expect(steps.model.orderSummaryStep).toMatchObject({ isOpen: true, showContinue: true });
});
