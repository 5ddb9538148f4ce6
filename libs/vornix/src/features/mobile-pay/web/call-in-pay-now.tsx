import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";

interface CallInPayNowProps {
  /** Not used here: the page's route reads the token. */
  tkn?: string;
}

/** An empty page, shown until a short link has redirected to the payment of its order. */
export const CallInPayNow = observer(function CallInPayNow(_: CallInPayNowProps) {
  const { analyticsModel } = useStore().user;
  useEffect(() => analyticsModel.dispatchPageViewEvent("Pay Now"), [analyticsModel]);
  return <Box aria-busy minH={`calc(100vh - ${useHeaderHeight()})`} />;
});
