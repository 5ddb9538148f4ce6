import { observer } from "mobx-react-lite";
import ApiServices from "vornix/api/api-services";
import { t } from "vornix/foundation/texts";
import { ErrorPopup, type ErrorPopupProps } from "vornix/widgets/dialogs/error-popup";
import type { MobilePay } from "../../mobile-pay";
import { Route } from "../../route";
import { useMobilePay } from "../../use-mobile-pay";
import { useDialogueCode } from "../use-dialogue-code";

interface RouteNotice extends Pick<ErrorPopupProps, "icon" | "buttonLabel" | "dualButtons"> {
  routes: Route[];
  title: string;
  text?: () => string;
  confirmText?: string;
  act: (store: MobilePay, goHome: () => void) => void;
}

/** Opens the check's payment on the web site. */
function payOnSite({ checkModel, rootStore }: MobilePay) {
  const site = ApiServices.Config.getDefaultAPIPrefix();
  const code = encodeURIComponent(checkModel.paymentCode);
  rootStore.platformUtil.redirectToURL(`${site}/pay?paymentCode=${code}`);
}

/** The dialogs that some routes open above the page. */
const notices: RouteNotice[] = [
  {
    routes: [Route.SITE_WEB_ONLY, Route.LOCATION_WEB_ONLY],
    icon: "web-pay-unavailable",
    title: "App Payment Unavailable",
    text: () => "Please proceed with the website for check payment.",
    dualButtons: true,
    confirmText: "CONTINUE",
    act(store, goHome) {
      payOnSite(store);
      goHome();
    },
  },
  {
    routes: [
      Route.SITE_MOBILE_PAY_UNAVAIALABLE,
      Route.LOCATION_MOBILE_PAY_UNAVAIALABLE,
      Route.SITE_APP_ONLY,
      Route.LOCATION_APP_ONLY,
    ],
    icon: "mobile-pay-unavailable",
    title: "Mobile Pay Currently Unavailable",
    text: () => "Please contact your server to pay your check.",
    act: (_, goHome) => goHome(),
  },
  {
    routes: [Route.CHECK_UPDATED],
    icon: "check-update",
    title: "Check Updated",
    text: () =>
      t(
        "text.mp.check_updated",
        "Your check has been updated based on your recently ordered items.",
      ),
    buttonLabel: "REVIEW CHECK",
    act: (store) => void store.loadCheck(),
  },
  {
    routes: [Route.PAYMENT_FAILURE],
    icon: "alert-fail",
    title: "Unable to process payment",
    text: () => "Please contact your server to settle your check.",
    act: (store) => store.closePaymentFailure(),
  },
  {
    routes: [Route.GENERAL_FAILURE],
    icon: "alert-fail",
    title: "Transaction Failed",
    text: () =>
      "Your payment method was not able to be processed. Please try again with an alternate form of payment or contact your server.",
    buttonLabel: "Back to Payment",
    act(store) {
      store.route = Route.CHECK;
    },
  },
];

export const RouteNotices = observer(function RouteNotices({ goHome }: { goHome: () => void }) {
  const store = useMobilePay();
  const errorCode = useDialogueCode();
  const { callInError } = store.checkModel;
  return (
    <>
      {notices.map(({ routes, title, text, act, ...popup }) => (
        <ErrorPopup
          {...popup}
          errorCode={errorCode}
          handleCancel={goHome}
          handleConfirm={() => act(store, goHome)}
          iconHeight={50}
          iconWidth={50}
          isOpen={routes.includes(store.route)}
          key={title}
          onClick={() => act(store, goHome)}
          popupDetails={{ title, subTitle: text?.() }}
        />
      ))}
      <ErrorPopup
        errorCode={errorCode}
        icon={callInError?.icon === "ALERT_FAIL" ? "alert-fail" : "mobile-pay-check-icon"}
        iconHeight={50}
        iconWidth={50}
        isOpen={store.route === Route.CALL_IN_FLOW_ERROR}
        onClick={goHome}
        popupDetails={{ title: callInError?.title, subTitle: callInError?.message }}
      />
    </>
  );
});
