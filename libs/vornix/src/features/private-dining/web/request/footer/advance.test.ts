/*
 * Tests how the main button moves through the request's steps, against a real store in a sandboxed
 * app. One test walks from an empty form to the review and checks that errors hold it back. The
 * other submits while the hours of a new day are still loading, and counts the requests that reach
 * the endpoint.
 */
import { expect, it, vi } from "vitest";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { openTestApp } from "vornix/core/testing/test-app";
import { PrivateDining } from "../../private-dining";
import { advance } from "./advance";

function openRequest() {
  // The stub never runs its callback, so the scroll to the first error, which needs real elements,
  // is skipped.
  vi.stubGlobal("requestAnimationFrame", () => 0);
  const { root, sandbox } = openTestApp();
  const store = new PrivateDining(root);
  const model = store.privateDiningModel;
  model.selectedRestDetails = { restaurantNumber: 1002 } as RestaurantRecord;
  const fillEvent = () => {
    model.setSelectedDineInDate(new Date());
    model.setSelectedDineInTime("6:30 PM");
    model.setNoOfGuests("35");
    model.setSelectedPurpose("Birthday");
  };
  const fillContact = () => {
    model.setFirstName("Mia");
    model.setLastName("Marsh");
    model.setEmail("mia@example.com");
    model.setPhone("4075550199");
  };
  return { fillContact, fillEvent, model, sandbox, store };
}

it("a step with errors shows them instead of opening the next one", () => {
  const { fillContact, fillEvent, model, store } = openRequest();
  advance(store);
  expect(model.requestFormActiveTab).toBe("EventDetails");
  expect(model.isEventDetailsFormChanged.selectedPurpose).toBe(true);
  fillEvent();
  advance(store);
  expect(model.requestFormActiveTab).toBe("ContactDetails");
  // The contact fields are still empty, so this press only marks the step as submitted and stays
  // on it.
  advance(store);
  expect(model).toMatchObject({
    isContactDetailsSubmitted: true,
    requestFormActiveTab: "ContactDetails",
  });
  fillContact();
  advance(store);
  expect(model.requestFormActiveTab).toBe("ReviewDetails");
});

it("submitting waits for the day's hours, and reopens the first step if they clear the time", async () => {
  const { fillContact, fillEvent, model, sandbox, store } = openRequest();
  fillEvent();
  fillContact();
  model.setRequestFormActiveTab("ReviewDetails");
  sandbox.faults.add({ effect: "late", delay: 50, endpoint: "RESTAURANT_DETAILS" });
  // Not awaited, so that the hours, delayed by 50 ms, are still on their way when `advance`
  // starts.
  void store.eventDay.choose(new Date(2030, 4, 14));
  await advance(store);
  expect(model).toMatchObject({ requestFormActiveTab: "EventDetails", selectedDineInTime: "" });
  expect(sandbox.calls.to("PRIVATE_DINING")).toHaveLength(0);

  // With a time set again, the same path passes both checks and sends exactly one request.
  model.setSelectedDineInTime("7:00 PM");
  model.setRequestFormActiveTab("ReviewDetails");
  await advance(store);
  expect(sandbox.calls.to("PRIVATE_DINING")).toHaveLength(1);
});
