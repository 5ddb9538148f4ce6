import { WebStage } from "../../../../../../gallery/web-stage";
import { ReceiptPortalConfirmation } from "./receipt-portal-confirmation";

/** No page of the site leads to it. */
export const Sent = () => (
  <WebStage>
    <ReceiptPortalConfirmation />
  </WebStage>
);
