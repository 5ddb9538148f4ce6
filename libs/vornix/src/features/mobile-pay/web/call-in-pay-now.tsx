import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";

interface CallInPayNowProps {
  /** Whoever shows the page hands it to the store, which leads on to the payment. */
  tkn?: string;
}

/** Where a short link to pay for an order lands, until its code is known. */
export const CallInPayNow = observer(function CallInPayNow(_: CallInPayNowProps) {
  const { analyticsModel } = useStore().user;
  useEffect(() => analyticsModel.dispatchPageViewEvent("Pay Now"), [analyticsModel]);
  return <Box aria-busy minH={`calc(100vh - ${useHeaderHeight()})`} />;
});
