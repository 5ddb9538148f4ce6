/*
 * Renders the catering address page: a street search, the rest of the address form, and the type
 * of place with an optional name. The fields write straight into the delivery model, and as the
 * components are observers, a change there renders them again. The continue button takes its
 * enabled state from the same model and hands over to the delivery store, which carries on from
 * there.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { InputWithPlaceholder } from "vornix/widgets/inputs/input-with-placeholder";
import { CateringHead } from "../view/address/address-heads";
import { AddressLayout } from "../view/address/address-layout";
import { DeliveryAddressForm } from "../view/address/delivery-address-form";
import { LocationSearchInput } from "../view/address/location-search-input";
import { useAddressField } from "../view/address/use-address-field";
import { DeliveryActionButtons } from "../view/delivery-action-buttons";
import { useDelivery } from "../view/use-delivery";
import { usePageReport } from "../view/use-page-report";
import { CateringTerms } from "./catering-terms";
import { ChoiceField } from "./choice-field";
import { orderPickupInstead } from "./order-pickup-instead";

/**
 * The search field, the address form and the form start events share this name, so that their
 * analytics refer to one form. Change it in this one place.
 */
const formType = "Catering Delivery Address";
/**
 * The prefix of the button labels, and also the name that the page view is reported with.
 */
const label = "catering delivery address";

/** The first page of catering, for entering the address and its type. */
export const CateringAddress = observer(function CateringAddress() {
  const delivery = useDelivery();
  const { isEditDelivery } = useStore().user.analyticsModel;
  const field = useAddressField(delivery, formType);
  // This reports once per mount, so later changes to the address don't send another page view.
  usePageReport("delivery catering-delivery-address", label);
  // `isEditDelivery` only changes the analytics label: a first visit gives "catering delivery
  // address|continue cta", an edit gives "catering delivery address|edit updated continue cta".
  const buttons = (
    <DeliveryActionButtons
      dataLinkLabels={{
        continueLabel: `${label}|${isEditDelivery ? "edit updated continue cta" : "continue cta"}`,
        pickupLabel: `${label}|pickup instead cta`,
      }}
      isContinueButtonEnabled={delivery.deliveryModel.isContinueButtonEnabled}
      isLoading={delivery.isDeliveryLoading}
      isOrderPickupLoading={delivery.isDeliverySwitchLoading}
      onCancelBtnPress={() => orderPickupInstead(delivery)}
      onContinueBtnPress={() => void delivery.onDeliveryAddressContinue()}
    />
  );
  return (
    <AddressLayout aside={<CateringTerms />} buttons={buttons} hasTexture>
      <CateringHead />
      <LocationSearchInput
        {...field}
        borderRadius={0}
        isListFloating
        placeholder={t("catering.delivery.locationPlaceHolder", "Enter Street Address*")}
        returnKeyType="done"
      />
      <DeliveryAddressForm borderRadius={0} formType={formType}>
        <KindOfPlace />
      </DeliveryAddressForm>
    </AddressLayout>
  );
});

/**
 * The keys must equal the model's address type values. A type without an entry still gets the name
 * field, but with an empty placeholder.
 */
const namePlaceholders: Record<string, string | undefined> = {
  Business: "Enter Company name",
  Other: "Name of school, church, etc",
};

const KindOfPlace = observer(function KindOfPlace() {
  const delivery = useDelivery();
  const { deliveryModel: model } = delivery;
  // The name field is hidden for "none" and "Home". For example, "Business" shows it with "Enter
  // Company name", and going back to "Home" removes it.
  const { selectedAddressType: type } = model;
  return (
    <>
      <ChoiceField
        caption="Address type*"
        label="Address type"
        onChoose={(chosen) => {
          // The choice is stored in the model and not in component state, so the condition below
          // sees it on the next render.
          model.selectedAddressType = chosen;
          delivery.dispatchDeliveryFormStartEvent(formType);
        }}
        options={model.allDeliveryAddressTypes}
        value={type}
      />
      {type !== "none" && type !== "Home" && (
        <InputWithPlaceholder
          bg="white"
          borderRadius={0}
          onChangeText={(name) => {
            // The text goes into `otherDetails` whatever the type is; only the placeholder tells
            // the guest what to enter.
            model.otherDetails = name;
            delivery.dispatchDeliveryFormStartEvent(formType);
          }}
          placeholder={namePlaceholders[type] ?? ""}
          value={model.otherDetails}
        />
      )}
    </>
  );
});
