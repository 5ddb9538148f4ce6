import { reaction } from "mobx";
import { useEffect, useRef } from "react";
import { PrivateDiningRequestFormTabs as Step } from "vornix/foundation/restaurant-constants";
import { type Router, useRouter } from "vornix/widgets/hooks/use-router";
import { usePrivateDining } from "../use-private-dining";

const stepOf = ({ step = "" }: Router["query"]): Step =>
  step in Step ? (step as Step) : Step.EventDetails;

/** Gives each step its own URL, so that the browser's back button opens the previous step. */
export function useStepAddress() {
  const { privateDiningModel: model } = usePrivateDining();
  const router = useRouter();
  const addressed = stepOf(router.query);
  const isOpen = useRef(false);

  useEffect(() => {
    const step = model.requestFormActiveTab;
    if (addressed !== step) {
      // A guest who returns to the page sees the step that they left.
      if (!isOpen.current) router.replace(addressOf(router.pathname, step));
      else if (model.canOpen(addressed)) model.setRequestFormActiveTab(addressed);
      else router.back();
    }
    isOpen.current = true;
  }, [addressed, model, router]);

  useEffect(
    () =>
      reaction(
        () => model.requestFormActiveTab,
        (step) => {
          if (stepOf(router.query) !== step) router.push(addressOf(router.pathname, step));
        },
      ),
    [model, router],
  );
}

const addressOf = (path: string, step: Step) =>
  step === Step.EventDetails ? path : `${path}?step=${step}`;
