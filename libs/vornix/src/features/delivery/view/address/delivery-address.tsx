import { observer } from "mobx-react-lite";
import { use } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { KitContext } from "vornix/ui/style/kit-context";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { DeliveryActionButtons } from "../delivery-action-buttons";
import { useDelivery } from "../use-delivery";
import { usePageReport } from "../use-page-report";
import { TogoHead } from "./address-heads";
import { AddressLayout } from "./address-layout";
import { DeliveryAddressForm } from "./delivery-address-form";
import { DeliveryImages } from "./delivery-images";
import { LocationSearchInput } from "./location-search-input";
import { useAddressField } from "./use-address-field";

const formType = "Togo Delivery Address";
const label = "togo delivery address";

/** The first page of a courier's delivery, for entering the address. */
export const DeliveryAddress = observer(function DeliveryAddress() {
  const delivery = useDelivery();
  const { isEditDelivery } = useStore().user.analyticsModel;
  const { isSuggestionsOpen, isContinueButtonEnabled } = delivery.deliveryModel;
  const field = useAddressField(delivery, formType);
  // Android doesn't scroll a list that reaches beyond its parent.
  const isListFloating = use(KitContext).setting.platform !== "android";
  usePageReport("delivery togo-delivery-address", label);

  const buttons = (
    <DeliveryActionButtons
      dataLinkLabels={{
        continueLabel: `${label}|${isEditDelivery ? "edit updated continue cta" : "continue cta"}`,
        pickupLabel: `${label}|pickup instead cta`,
      }}
      isContinueButtonEnabled={isContinueButtonEnabled}
      isLoading={delivery.isDeliveryLoading}
      isOrderPickupLoading={delivery.isDeliverySwitchLoading}
      onContinueBtnPress={() => void delivery.onDeliveryAddressContinue()}
    />
  );
  return (
    <AddressLayout aside={<DeliveryImages />} buttons={buttons}>
      <TogoHead />
      <LocationSearchInput
        {...field}
        InputRightElement={<BrandIcon height={20} iconName="magnify" mr={3} width={20} />}
        borderRadius={7}
        isListFloating={isListFloating}
        placeholder={t("togo.delivery.locationPlaceHolder", "Enter address*")}
        returnKeyType="done"
      />
      {(isListFloating || !isSuggestionsOpen) && <DeliveryAddressForm formType={formType} />}
    </AddressLayout>
  );
});
