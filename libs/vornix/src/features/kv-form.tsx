import { observer } from "mobx-react-lite";
import {
  KVLocationInput,
  type KVLocationInputProps,
} from "vornix/features/restaurants/web/kv-location-input";
import { ChipSet } from "vornix/widgets/kv/form/chip-set";
import { DateInput, TimeInput } from "vornix/widgets/kv/form/date-inputs";
import { Body, Form, Section } from "vornix/widgets/kv/form/form";
import { TextArea } from "vornix/widgets/kv/form/text-area";
import { EmailInput, NumberInput, TextInput } from "vornix/widgets/kv/form/text-inputs";
import { Title } from "vornix/widgets/kv/form/title";
import { type FieldProps, useBoundField } from "vornix/widgets/kv/form/use-bound-field";

type LocationInputProps = FieldProps & Pick<KVLocationInputProps, "titleRB" | "ctaRB">;

const LocationInput = observer(function LocationInput({
  titleRB,
  ctaRB,
  ...props
}: LocationInputProps) {
  const { model, keyName, label } = useBoundField({ ...props, isRequired: false });
  return (
    <KVLocationInput ctaRB={ctaRB} label={label} model={model} name={keyName} titleRB={titleRB} />
  );
});

/** Not in `widgets/`, because `LocationInput` imports code of a feature. */
export const KVForm = Object.assign(Form, {
  Title,
  Section,
  Body,
  ChipSet,
  TextInput,
  EmailInput,
  NumberInput,
  TextArea,
  LocationInput,
  DateInput,
  TimeInput,
});
