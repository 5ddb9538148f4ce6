import { PrivateDiningRequestFormTabs as Step } from "vornix/foundation/restaurant-constants";
import { t } from "vornix/foundation/texts";

const titles: Record<Step, [key: string, english: string]> = {
  [Step.EventDetails]: ["label.private_dining.request_flow.form.tab1", "Event Details"],
  [Step.ContactDetails]: ["label.private_dining.request_flow.form.tab2", "Contact Details"],
  [Step.ReviewDetails]: ["label.private_dining.request_flow.form.tab3", "Review Details"],
};

export const stepTitle = (step: Step): string => t(...titles[step]);
