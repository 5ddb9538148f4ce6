/* The widgets of the account, for the group's own account pages. */

export { ChangeMobileNumber } from "vornix/features/account/edit/change-mobile-number";
export { ChangeFirstName, ChangeLastName } from "vornix/features/account/edit/change-name";
export { ChangePassword } from "vornix/features/account/edit/change-password";
export { EditEmail } from "vornix/features/account/edit/edit-email";
export {
  EditFieldsConfirmationModal,
  EditFieldsSuccessModal,
} from "vornix/features/account/edit/edit-fields-dialogs";
export { MenuListItem } from "vornix/features/account/menu/menu-list-item";
export { UserInfoCard } from "vornix/features/account/menu/user-info-card";
export { OrderHistoryItemCard } from "vornix/features/account/orders/order-history-item-card";
export { ShowGiftCardBottomSheet } from "vornix/features/account/payment/show-gift-card-bottom-sheet";
export { EditProfileInfo } from "vornix/features/account/profile/edit-profile-info";
export {
  EditFields,
  EditFields as EditFieldsModal,
  EditFields as EditFieldsSheet,
} from "vornix/features/account/web/edit/edit-fields";
export { MinimalListItem } from "vornix/features/account/web/location/minimal-list-item";
export { PreferredLocation } from "vornix/features/account/web/location/preferred-location";
export { OrderHistorySection as OrderHistory } from "vornix/features/account/web/order-history-section";
export { PageWrapper } from "vornix/features/account/web/page-wrapper";
export { AddEditPaymentOptions } from "vornix/features/account/web/payment/add-edit-payment-options";
export { OpenedCreditCard as ShowCreditCardBottomSheet } from "vornix/features/account/web/payment/opened-credit-card";
export { PaymentSection as PaymentOptions } from "vornix/features/account/web/payment/payment-section";
export { MY_ACCOUNT_TABS_COMPS } from "vornix/features/account/web/sections";
