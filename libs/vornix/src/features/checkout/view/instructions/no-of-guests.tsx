import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { InputSpinner } from "./input-spinner";

export const NoOfGuests = observer(function NoOfGuests({ show }: { show: boolean }) {
  const { formState, orderInstructionModel } = useCheckout();
  if (!show) return null;
  return (
    <InputSpinner
      isSubmitted={formState.submitCount > 0}
      label="Number of Guests"
      model={orderInstructionModel}
      name="noOfGuest"
      required
    />
  );
});
