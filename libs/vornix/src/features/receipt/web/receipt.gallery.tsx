import { WebStage } from "../../../../../../gallery/web-stage";
import { ReceiptPortalConfirmation } from "./receipt-portal-confirmation";

/** The site has no route for this page. */
export const Sent = () => (
  <WebStage>
    <ReceiptPortalConfirmation />
  </WebStage>
);
