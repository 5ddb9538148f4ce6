/*
 * Turns the model's state into the tabs that `RequestHead` draws. The tabs follow the order of the
 * `Step` values, and a press writes the step back to the model.
 */
import { observer } from "mobx-react-lite";
import { PrivateDiningRequestFormTabs as Step } from "vornix/foundation/restaurant-constants";
import { usePrivateDining } from "../use-private-dining";
import { RequestHead } from "./request-head";

export const RequestFlowFormTabs = observer(function RequestFlowFormTabs() {
  const { privateDiningModel: model } = usePrivateDining();
  // The review has nothing to fill in, so its tab keeps its number and gets no check mark.
  const isCompleted = {
    [Step.EventDetails]: model.isEventDetailsValid,
    [Step.ContactDetails]: model.isContactDetailsValid,
    [Step.ReviewDetails]: false,
  };
  const tabs = Object.values(Step).map((step) => ({
    enableForm: model.canOpen(step) && !model.isPrivateDiningSubmiting,
    isActive: model.requestFormActiveTab === step,
    isCompleted: isCompleted[step],
    onPress: () => model.setRequestFormActiveTab(step),
    step,
  }));
  return <RequestHead tabs={tabs} />;
});
