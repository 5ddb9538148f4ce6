import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import type { FloatingLabelInputProps } from "vornix/widgets/inputs/floating-label-input";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import { CardInput } from "../../payment/view/card-form/card-form-field";

interface PickupFieldProps extends FloatingLabelInputProps {
  /** The member of the pickup model that the field shows. */
  name: "curbSideMobile" | "pickupPerson" | "pickupPersonMobile";
}

/** A field of the pickup form, with its error text. */
export const PickupField = observer(function PickupField({ name, ...input }: PickupFieldProps) {
  const { pickupInfoModel: info } = useCheckout();
  const { isSubmitted } = useStore().common.accordionModel.model.orderAndPickupStep;
  const error = info.errors[name];
  return (
    <FormControl isInvalid={isSubmitted && Boolean(error)} ref={useScrollTarget(name)}>
      <CardInput
        clearButtonMode="while-editing"
        selectTextOnFocus
        value={info[name] ?? ""}
        {...input}
      />
      <FormControlErrorMessage>{error}</FormControlErrorMessage>
    </FormControl>
  );
});
