import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { usePrivateDining } from "../../use-private-dining";
import { Dropdown } from "../fields/dropdown";
import { Field } from "../fields/field";

interface EventPurposeSelectorProps {
  errorMessage: string;
  markDirty: () => void;
}

export const EventPurposeSelector = observer(function EventPurposeSelector(
  props: EventPurposeSelectorProps,
) {
  const { errorMessage, markDirty } = props;
  const { privateDiningModel: model } = usePrivateDining();
  const isNarrow = useIsNarrow();
  const title = t(
    "label.private_dining.request_flow.event_details_form.purpose",
    "Purpose for private dining event",
  );
  return (
    <Field errorMessage={errorMessage} name="selectedPurpose" title={title}>
      <Dropdown
        chosen={model.selectedPurpose}
        errorMessage={errorMessage}
        onLeave={() => model.selectedPurpose || markDirty()}
        onSelect={(purpose) => model.setSelectedPurpose(purpose)}
        options={model.privateDinePurpose}
        placeholder="Select a purpose"
        placement={isNarrow ? "bottom" : "top right"}
        share={isNarrow ? 1 : 0.7}
        title={title}
        variant="pd_request_eventDetails_purposDropdown"
      />
    </Field>
  );
});
