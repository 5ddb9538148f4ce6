import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { FieldError } from "../field-error";
import { YesNoQuestion } from "./yes-no-question";

/** Asks whether to include silverware in a to-go order. */
export const RequireSilverware = observer(function RequireSilverware({ show }: { show: boolean }) {
  const isNarrow = useIsNarrow();
  const { common } = useStore();
  const { formState, orderInstructionModel: order } = useCheckout();
  if (!show) return null;
  const { isSubmitted } = common.accordionModel.model.orderAndPickupStep;
  const showsError = isNarrow ? isSubmitted : formState.submitCount > 0;
  const answer = (isWanted: boolean) => {
    order.includeSilverware = isWanted;
  };
  return (
    <VStack space={1}>
      <YesNoQuestion answer={order.includeSilverware} onAnswer={answer}>
        {t("label.include_silverware")}
        {order.isSilverwareRequired && <Text color="secondary.300">*</Text>}
        {order.displayComplimentaryItemsBelow && <SilverwareHint />}
      </YesNoQuestion>
      <FieldError>{showsError && order.errors.includeSilverware}</FieldError>
    </VStack>
  );
});

/** Explains what silverware includes. */
export const SilverwareHint = () => (
  <Text color="role.muted" fontSize={12}>
    {` ${t("label.include_silverware_1")}`}
  </Text>
);
