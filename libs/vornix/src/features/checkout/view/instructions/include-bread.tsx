import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { Panel } from "./panel";
import { YesNoQuestion } from "./yes-no-question";

export const IncludeBread = observer(function IncludeBread() {
  const { orderInstructionModel: order } = useCheckout();
  if (!order.isComplementaryItemsEnabled || !order.isBreadSelectionEnabled) return null;
  const answer = (isWanted: boolean) => {
    order.isBreadIncluded = isWanted;
  };
  return (
    <Panel>
      <YesNoQuestion answer={order.isBreadIncluded} onAnswer={answer}>
        {t("label.utensils_heading")}
      </YesNoQuestion>
    </Panel>
  );
});
