import { observer } from "mobx-react-lite";
import moment from "moment";
import { KVForm } from "vornix/features/kv-form";
import { useFormInteractionAnalytics } from "vornix/widgets/hooks/use-form-interaction-analytics";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { KVBottomSheet } from "vornix/widgets/kv/kv-bottom-sheet";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVDropdown } from "vornix/widgets/kv/kv-dropdown";
import { KVPopoverTooltip } from "vornix/widgets/kv/kv-popover-tooltip";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import type { ReceiptPortalModel } from "./receipt-portal-model";

interface LookUpFieldsProps {
  model: ReceiptPortalModel;
}

const keys = "text.receiptPortal";
const daysAgo = (days: number) => moment().subtract(days, "days").toDate();

export const LookUpFields = observer(function LookUpFields({ model }: LookUpFieldsProps) {
  const dispatchFormStart = useFormInteractionAnalytics({ formType: "Receipt lookup" });
  const { infoIconTooltipData: hint, paymentMethod } = model;
  return (
    <>
      <KVForm.Title>Select the Restaurant</KVForm.Title>
      <KVSpacer size="md" />
      <KVForm.LocationInput
        ctaRB={`${keys}.selectLocation_ctaLabel`}
        i18nKey={`${keys}.selectLocation_label`}
        keyName="location"
        label="Select Location"
        model={model}
        titleRB={`${keys}.selectLocation_title`}
      />
      <KVSpacer size="3xl" />
      <KVForm.Title i18nKey={`${keys}.receiptDetails_title`}>Receipt Details</KVForm.Title>
      <KVSpacer size="xl" />
      <KVContainer.FormGrid>
        <KVForm.DateInput
          i18nKey={`${keys}.dateOfOrder_label`}
          isRequired
          keyName="dateOfOrder"
          label="Date of Order"
          maxDate={daysAgo(1)}
          minDate={daysAgo(90)}
          model={model}
          selectedDate={daysAgo(1)}
        />
        <PaymentMethods dispatchFormStart={dispatchFormStart} model={model} />
        {paymentMethod && (
          <KVForm.NumberInput
            InputRightElement={
              model.showInfoToolTip && hint ? (
                <KVPopoverTooltip
                  bodyText={hint.body}
                  placement="bottom right"
                  title={hint.title}
                />
              ) : undefined
            }
            autoComplete="off"
            dispatchFormStart={dispatchFormStart}
            i18nKey={`${keys}.lastFourDigits_label`}
            isRequired
            keyName="lastFourDigits"
            label={`Last 4 digits of ${paymentMethod.label}`}
            maxLength={4}
            model={model}
          />
        )}
        <KVForm.NumberInput
          autoComplete="off"
          dispatchFormStart={dispatchFormStart}
          i18nKey={`${keys}.orderAmount_label`}
          isRequired
          keyboardType="decimal-pad"
          keyName="orderAmount"
          label="Receipt Total (Ex: 50.65)"
          model={model}
        />
      </KVContainer.FormGrid>
    </>
  );
});

interface PaymentMethodsProps extends LookUpFieldsProps {
  dispatchFormStart: () => void;
}

function PaymentMethods(props: PaymentMethodsProps) {
  const options = props.model.paymentOptions_KVDropdownList;
  const [i18Key, title] = [`${keys}.paymentMethod_label`, "Payment Method*"];
  const field = { ...props, keyName: "paymentMethod" };
  return useIsNarrow() ? (
    <KVBottomSheet.List {...field} options={options} title={{ i18Key, defaultValue: title }} />
  ) : (
    <KVDropdown {...field} dropdownOptions={options} i18Key={i18Key} title={title} />
  );
}
