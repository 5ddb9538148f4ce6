import { PrivateDiningRequestFormTabs as Step } from "vornix/foundation/restaurant-constants";
import type { PrivateDiningModel } from "../../model/private-dining-model";
import { touched } from "../../model/request-form";
import type { PrivateDining } from "../../private-dining";

/** Called by the main button, which opens the next step or submits the request. */
export function advance(store: PrivateDining): Promise<unknown> | undefined {
  const { privateDiningModel: model } = store;
  const step = model.requestFormActiveTab;
  if (step === Step.ReviewDetails) return submit(store);
  if (findInvalidStep(model, [step])) showFirstError(model, step);
  else {
    const isFirst = step === Step.EventDetails;
    model.setRequestFormActiveTab(isFirst ? Step.ContactDetails : Step.ReviewDetails);
  }
  return undefined;
}

async function submit(store: PrivateDining) {
  const { eventDay, privateDiningModel: model } = store;
  // The chosen time may be cleared once the hours of a new day have loaded.
  await eventDay.settled();
  const wrongStep = findInvalidStep(model, [Step.EventDetails, Step.ContactDetails]);
  if (wrongStep) model.setRequestFormActiveTab(wrongStep);
  else await store.createPrivateDining();
}

/** Returns the first of the steps that has errors, and makes it show them. */
function findInvalidStep(model: PrivateDiningModel, steps: Step[]): Step | undefined {
  const { isContactDetailsValid, isEventDetailsValid } = model;
  if (steps.includes(Step.EventDetails) && !isEventDetailsValid) {
    model.setIsEventDetailsFormChanged(touched(true));
    return Step.EventDetails;
  }
  if (steps.includes(Step.ContactDetails) && !isContactDetailsValid) {
    model.setIsContactDetailsSubmitted(true);
    return Step.ContactDetails;
  }
  return undefined;
}

/** Scrolls to a field with an error, once the errors have rendered. */
function showFirstError(model: PrivateDiningModel, step: Step) {
  requestAnimationFrame(() => {
    const isEvent = step === Step.EventDetails;
    const [field] = Object.keys(isEvent ? model.eventDetailsErrors : model.contactDetailsErrors);
    const place = model.diningRequestFormInputRefs[field] as HTMLElement | undefined;
    const control = place?.querySelector("input") ?? place?.querySelector("[role=button]");
    (control as HTMLElement | null)?.focus({ preventScroll: true });
    place?.scrollIntoView({ behavior: "smooth", block: "center" });
  });
}
