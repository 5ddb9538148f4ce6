import { observer } from "mobx-react-lite";
import { Text } from "vornix/ui/elements/text";
import { usePrivateDining } from "../../use-private-dining";
import { Field } from "../fields/field";
import { TextLine } from "../fields/text-line";

/** The optional field for the guest's company. */
export const Company = observer(function Company(props: { onChangeText: (name: string) => void }) {
  const { company } = usePrivateDining().privateDiningModel;
  return (
    <Field
      note={<Text variant="pd_request_contactDetails_InputTitl_Optional_text"> (Optional)</Text>}
      title="Company"
    >
      <TextLine
        autoComplete="organization"
        onChangeText={props.onChangeText}
        placeholder="Company Name"
        title="Company"
        value={company}
      />
    </Field>
  );
});
