import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { PaymentContext } from "vornix/core/use-screen-payment";
import { t } from "vornix/foundation/texts";
import type { MobilePay } from "../mobile-pay";
import { Route } from "../route";
import { useMobilePay } from "../use-mobile-pay";
import { CheckDetails } from "./check-details/check-details";
import { PaymentCode } from "./code-entry/payment-code";
import { ConfirmationScreen } from "./confirmation/confirmation-screen";
import type { MobilePayMoves } from "./moves";
import { ErrorScreen } from "./notices/error-screen";
import { ExitMPayFlowDialogue } from "./notices/exit-mpay-flow-dialogue";
import { NoCheckFound } from "./notices/no-check-found";
import { PartialPaymentFailure, PaymentUnavailable } from "./notices/payment-notices";
import { RouteNotices } from "./notices/route-notices";
import { MobilePayCheckout } from "./payment-page/mobile-pay-checkout";
import { CheckDetailsSkeleton, CheckoutSkeleton } from "./payment-page/skeletons";
import { useDialogueCode } from "./use-dialogue-code";

interface ScenariosProps {
  moves: MobilePayMoves;
  /** The widgets for entering a check's code. */
  codeEntry: ReactNode;
}

/** Mobile Pay below its header: the page of the store's current route, and the dialogs. */
export const MobilePayScenarios = observer(function MobilePayScenarios(props: ScenariosProps) {
  const { moves } = props;
  const store = useMobilePay();
  const close = () => {
    store.showExitMobilePayDialogue = false;
  };
  return (
    <PaymentContext value={store.payment}>
      <Page {...props} />
      <RouteNotices goHome={moves.goHome} />
      <PaymentUnavailable />
      <PartialPaymentFailure />
      <ExitMPayFlowDialogue
        isOpen={store.showExitMobilePayDialogue}
        onCancel={() => {
          close();
          moves.goHome();
        }}
        onConfirm={close}
      />
    </PaymentContext>
  );
});

const Page = observer(function Page({ moves, codeEntry }: ScenariosProps) {
  const store = useMobilePay();
  switch (store.route) {
    case Route.DIGITAL_CHECK_LOADING:
      return <CheckDetailsSkeleton />;
    case Route.VIEW_CHECK:
      return <CheckDetails />;
    case Route.CHECKOUT_LOADING:
      return <CheckoutSkeleton hasCode={store.isPrintedCheck} />;
    case Route.CHECK:
    case Route.CHECK_UPDATED:
    case Route.PAYMENT_FAILURE:
      return <MobilePayCheckout />;
    case Route.CONFIRMATION:
      return <ConfirmationScreen trackOrder={moves.trackOrder} />;
    case Route.NO_CHECK_FOUND:
      return <NoCheckFound />;
    case Route.CHECK_ERROR:
    case Route.LARGE_PARTY_CHECKS_FOUND:
      return <SeveralChecks {...severalChecks[store.route]} />;
    case Route.CALL_IN_FLOW_ERROR:
      return null;
    default:
      return <PaymentCode explain={moves.explain}>{codeEntry}</PaymentCode>;
  }
});

interface SeveralChecksProps {
  texts: () => { subHeader: string; errorBody: string };
  dismiss: (store: MobilePay) => void;
}

const severalChecks: Record<16 | 19, SeveralChecksProps> = {
  [Route.CHECK_ERROR]: {
    texts: () => ({
      subHeader: t(
        "text.mp.multiple_check_sub_header",
        "Your check is being updated and will be ready soon.",
      ),
      errorBody: t(
        "text.mp.multiple_checks_error_body",
        "Please scan the Table QR code again to continue or you can scan the QR code on the printed check to pay online. Your server will be happy to assist you or answer any questions.",
      ),
    }),
    dismiss: (store) => void store.reset(),
  },
  [Route.LARGE_PARTY_CHECKS_FOUND]: {
    texts: () => ({
      subHeader: t(
        "text.mp.large_party_check_found_sub_header",
        "Your check is being updated and will be ready soon.",
      ),
      errorBody: t(
        "text.mp.large_party_check_found_body",
        "Your Large Party is being set up and will be ready soon. Please scan the Table QR code again to continue. If you have any questions, please ask your server.",
      ),
    }),
    dismiss(store) {
      store.route = Route.NO_CHECK_FOUND;
    },
  },
};

function SeveralChecks({ texts, dismiss }: SeveralChecksProps) {
  const store = useMobilePay();
  return (
    <ErrorScreen
      buttonData={{ label: "Dismiss", buttonAction: () => dismiss(store) }}
      ErrorData={{ header: "Oops!", ...texts() }}
      errorCode={useDialogueCode()}
      imageName="mobile-pay-check-error"
    />
  );
}
