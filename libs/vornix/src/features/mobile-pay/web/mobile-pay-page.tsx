import { observer } from "mobx-react-lite";
import { type ReactNode, useMemo } from "react";
import { useStore } from "vornix/core/use-store";
import { useOutsideScripts } from "vornix/features/checkout/web/use-outside-scripts";
import { trackingPath } from "vornix/features/orders/tracking/tracking-page";
import { BelowHeader } from "vornix/widgets/headers/web/below-header";
import { useOpeningQuery } from "vornix/widgets/hooks/use-router";
import { SidePanel } from "vornix/widgets/sheets/side-panel";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import type { MobilePay } from "../mobile-pay";
import { Route } from "../route";
import { useMobilePay } from "../use-mobile-pay";
import { HowMobilePayWorks } from "../view/how-it-works/how-mobile-pay-works";
import { MobilePayScenarios } from "../view/mobile-pay-scenarios";
import type { MobilePayMoves } from "../view/moves";
import { useVisit } from "../view/use-visit";
import { SiteCodeEntry } from "./site-code-entry";
import { WebCheckDetailsHeader } from "./web-check-details-header";

interface MobilePayPageProps {
  /** The parameters of the page's address. */
  urlParams?: { paymentCode?: string };
  /** Shown until the visit has begun. */
  waiting?: ReactNode;
}

/** The site's page for paying the check of a table or a to-go order. */
export const MobilePayPage = observer(function MobilePayPage(props: MobilePayPageProps) {
  const { urlParams, waiting = <LoadingSpinner /> } = props;
  const root = useStore();
  const { paymentCode } = useOpeningQuery(urlParams);
  const { mobilePay, platformUtil } = root;
  const moves = useMemo<MobilePayMoves>(
    () => ({
      goHome: () => platformUtil.navigateToRoute("/home"),
      explain: () => explain(root.mobilePay, true),
      trackOrder: (token) => platformUtil.navigateToRoute(trackingPath(token)),
    }),
    [platformUtil, root],
  );
  const codes = useMemo(() => paymentCode && JSON.stringify({ paymentCode }), [paymentCode]);
  const isOpen = useVisit(codes, moves.goHome);
  useOutsideScripts(
    mobilePay?.mobilePayAppAttributes?.dfpJSURL,
    "isFraudProtectWebMobilePayEnabled",
  );
  if (!isOpen) return waiting;
  return (
    <BelowHeader>
      <CheckHeader />
      <MobilePayScenarios codeEntry={<SiteCodeEntry />} moves={moves} />
      <Explanation />
    </BelowHeader>
  );
});

const CheckHeader = observer(function CheckHeader() {
  const store = useMobilePay();
  if (store.route === Route.DIGITAL_CHECK_LOADING) return <WebCheckDetailsHeader />;
  if (store.route !== Route.VIEW_CHECK) return null;
  const close = () => {
    store.showExitMobilePayDialogue = true;
  };
  return <WebCheckDetailsHeader onClose={close} />;
});

const explain = (store: MobilePay | null, isWanted: boolean) => {
  if (store) store.checkModel.showHowMobilePayWorksModal = isWanted;
};

const Explanation = observer(function Explanation() {
  const store = useMobilePay();
  const close = () => explain(store, false);
  return (
    <SidePanel
      isOpen={store.checkModel.showHowMobilePayWorksModal}
      label="How Mobile Pay works"
      onClose={close}
    >
      <HowMobilePayWorks onClose={close} />
    </SidePanel>
  );
});
