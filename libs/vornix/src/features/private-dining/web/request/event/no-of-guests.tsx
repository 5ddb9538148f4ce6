import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { usePrivateDining } from "../../use-private-dining";
import { Field } from "../fields/field";
import { TextLine } from "../fields/text-line";

interface NoOfGuestsProps {
  /** Brands with group dining use `selectedPartySize`. */
  name: "noOfGuests" | "selectedPartySize";
  errorMessage: string;
  markDirty: () => void;
  onNoOfGuestsChange: (count: string) => void;
}

const textKeys = {
  noOfGuests: "label.private_dining.request_flow.event_details_form.noOfGuests",
  selectedPartySize: "label.group_dining.request_flow.event_details_form.partySize",
};

export const NoOfGuests = observer(function NoOfGuests(props: NoOfGuestsProps) {
  const { name, errorMessage, markDirty, onNoOfGuestsChange } = props;
  const { privateDiningModel: model } = usePrivateDining();
  const title = t(textKeys[name], "Number of guests in your party");
  return (
    <Field errorMessage={errorMessage} name={name} title={title}>
      <TextLine
        InputLeftElement={
          <Box ml={3}>
            <BrandIcon alt="" height={20} iconName="pd-no-of-guests" width={20} />
          </Box>
        }
        errorMessage={errorMessage}
        inputMode="numeric"
        isRequired
        onChangeText={(typed) => {
          markDirty();
          onNoOfGuestsChange(typed.replace(/[^0-9]/g, ""));
        }}
        placeholder="Ex:35"
        title={title}
        value={model[name]}
        variant="pd_request_eventDetails_noOfGuestinput"
      />
    </Field>
  );
});
