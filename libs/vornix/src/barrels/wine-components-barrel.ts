/* The widgets of the wine list and the wine lockers, for the group's own web pages. */
export { WineOfRoute as WineDetails } from "vornix/features/wine/details/view/wine-of-route";
export { WineFilter } from "vornix/features/wine/filter/view/wine-filter";
export { WineSelectionItem } from "vornix/features/wine/gift-a-wine/view/wine-selection-item";
export { KeyholderCard } from "vornix/features/wine/keyholders/view/keyholder-card";
export { LocationSearchBar } from "vornix/features/wine/list/view/location-search-bar";
export { WineListItem } from "vornix/features/wine/list/view/wine-list-item";
export { WineSearchBar } from "vornix/features/wine/list/view/wine-search-bar";
export {
  ChangeRequestPopup,
  PrivatePublicLockerPopup,
  VisibilityChangeRequested,
} from "vornix/features/wine/locker/view/locker-notices";
export { FullButton } from "vornix/features/wine/locker/view/wine-locker-login";
export { WineLockerStatusChangeConfirmation } from "vornix/features/wine/locker/view/wine-locker-status-change-confirmation";
