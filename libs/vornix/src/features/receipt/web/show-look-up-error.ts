import type { UIErrorEntry } from "vornix/api/errors/ui-error";
import { ERROR_RESPONSE_STATUS_CODE } from "vornix/foundation/delivery-error-codes";
import { Logger } from "vornix/foundation/logger";
import { t } from "vornix/foundation/texts";
import type { ReceiptPortal } from "./receipt-portal";

const { ERROR_400, ERROR_500 } = ERROR_RESPONSE_STATUS_CODE;

/** Reports a failed look-up. Only the statuses 400 and 500 show a dialog. */
export function showLookUpError(
  { rootStore }: ReceiptPortal,
  entry: Partial<UIErrorEntry> = { statusCode: ERROR_500 },
) {
  const { appMessages, platformUtil } = rootStore;
  const { code: faultCode, message: faultDescription, statusCode } = entry;
  platformUtil.dispatchEvent("AnalyticsEvent", "errorCode", { faultCode, faultDescription });

  const iconName = "exception";
  const openContactForm = () => platformUtil.navigateToRoute("/help/contact-us");
  if (statusCode === ERROR_400) {
    appMessages.showError(
      t("title.receiptPortal.errorDialogue_status400_title", "Unable To Find Receipt"),
      t(
        "text.receiptPortal.errorDialogue_status400_body",
        "Receipt cannot be found at this moment. Please contact us for additional help",
      ),
      null,
      { iconName, okBtnText: "CONTACT US", okBtnOnClick: openContactForm },
    );
  } else if (statusCode === ERROR_500) {
    appMessages.showError(
      t("title.receiptPortal.errorDialogue_status500_title", "No Results Found"),
      t(
        "text.receiptPortal.errorDialogue_status500_body",
        "Please try again or contact us for additional help",
      ),
      null,
      {
        iconName,
        okBtnText: "TRY AGAIN",
        cancelBtnText: "Contact Us",
        cancelBtnOnClick: openContactForm,
        showCancelCTAAsLink: true,
      },
    );
  } else Logger.log(entry);
}
