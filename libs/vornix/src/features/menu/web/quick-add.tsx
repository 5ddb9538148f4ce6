import { QuickAddModal } from "../item-page/quick-add-modal";
import { SiteChoices } from "./choices/site-choices";

/** Where guests of the site put a dish together without its page, or change one in the cart. */
export const QuickAdd = () => (
  <SiteChoices>
    <QuickAddModal type="quick-add" />
    <QuickAddModal type="edit-cart" />
  </SiteChoices>
);
