/*
 * Connects the date and time controls to a field of a form's model. `useBoundField` supplies the
 * label, the error and the ref, while each control gets the model and the field's name to work
 * with the value.
 */
import { observer } from "mobx-react-lite";
import { FieldFrame } from "../field-frame";
import { KVDateInput, type KVDateInputProps } from "../kv-date-input";
import { KVTimeInput } from "../kv-time-input";
import { type FieldProps, useBoundField } from "./use-bound-field";

interface DateInputProps
  extends FieldProps,
    Pick<KVDateInputProps, "minDate" | "maxDate" | "selectedDate"> {}

export const DateInput = observer(function DateInput(props: DateInputProps) {
  // The date props are taken out here, so only the field's props go to the hook.
  const { minDate, maxDate, selectedDate, ...field } = props;
  const { model, keyName, register, error, label } = useBoundField(field);
  return (
    <FieldFrame error={error} flex={1} ref={register}>
      <KVDateInput
        label={label}
        maxDate={maxDate}
        minDate={minDate}
        model={model}
        selectedDate={selectedDate}
        name={keyName}
      />
    </FieldFrame>
  );
});

export const TimeInput = observer(function TimeInput(props: FieldProps) {
  // The override stands after the spread, so the hook adds no star: the label "Arrival" stays
  // "Arrival" even if the caller sets `isRequired`.
  const { model, keyName, register, error, label } = useBoundField({ ...props, isRequired: false });
  return (
    <FieldFrame error={error} flex={1} ref={register}>
      <KVTimeInput label={label} model={model} name={keyName} />
    </FieldFrame>
  );
});
