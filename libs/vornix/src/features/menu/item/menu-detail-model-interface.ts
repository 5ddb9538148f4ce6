import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Indicator, UnavailableItemsData } from "vornix/api/types/menu-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { AdvanceOrdering, DayPart } from "vornix/foundation/ordering/item-availability";
import type { DecodedMenuItem } from "../listing/decoded-menu";
import type { ConfigOption } from "./config-option";
import type { ConfigProperty } from "./config-property";
import type { ItemIndicators, MenuIndicator } from "./indicators";
import type { OptionsOfGroup } from "./item-options";
import type { MenuItemDetail } from "./menu-item-detail";
import type { IMenuItemPropertyVariant } from "./variants";
import type {
  ConfigOptionView,
  ConfigPropertyViewData,
  MenuItemView,
  SelectedSkuView,
  SkuView,
} from "./views";

/** The restaurant group's own pages use these members. */
export interface MenuDetailModelInterface {
  readonly selectedMenuItemDetail: MenuItemDetail | null;
  setMenuItemDetailData: (tree: MenuItemDetail) => void;
  setRecommendationData: (list: readonly { id: string }[] | null) => void;
  readonly menuListItems: readonly DecodedMenuItem[];
  readonly menulistMap: ReadonlyMap<string, DecodedMenuItem>;
  setMenuListData: (items: readonly DecodedMenuItem[] | null) => void;
  readonly category: unknown;
  setCategoryData: (category: unknown) => void;
  selectedItemSlug: string | null;
  readonly isFromRecommended: boolean;
  setIsFromRecommended: (isFromRecommended: boolean) => void;
  readonly editMenuId: string | null;
  setEditMenuId: (id: string | null) => void;
  setAppAttributesData: (attributes: AppAttributes | null) => void;
  readonly sessionDetails: SessionDetails | null;
  setSessionDetails: (details: SessionDetails | null) => void;
  readonly unavailableItemsList: UnavailableItemsData | null;
  setUnavailableItemsData: (record: UnavailableItemsData | null) => void;
  setPickupTimeData: (slot: { startTimeInMs?: number | null } | null) => void;
  setReturantId: (id: string) => void;
  setOrderTypeValue: (order: { orderType?: number | null } | null | undefined) => void;
  enableItemLevelInstruction: boolean;
  quantity: number;
  label: string;
  specialInstructions: string;
  readonly isItemCourseSwitched: boolean;
  setIsItemCourseSwitched: (isSwitched: boolean) => void;
  readonly showNutritionalInfo: boolean;
  setShowNutritionalInfo: (isShown: boolean) => void;
  readonly showValidations: boolean;
  setShowValidations: (isShown: boolean) => void;
  readonly upperSectionHeight: number;
  setUpperSectionHeight: (height: number) => void;
  readonly isScrollEnabledFlag: boolean;
  setIsScrollEnabledFlag: (isEnabled: boolean) => void;
  readonly isMenuItemLoading: boolean;
  setIsMenuItemLoading: (isLoading: boolean) => void;
  readonly configPropertyRefs: Map<string, unknown>;
  setConfigPropertyRefs: (propertyId: string, position: unknown) => void;
  clearConfigPropertyRefs: () => void;

  // The order
  readonly orderType: number | undefined;
  readonly isTogoDeliveryOrder: boolean;
  readonly isDIPO: boolean;
  readonly itemCourse: string | undefined;
  readonly coursingSwitchLabel: string;
  readonly isDisplayCourseForOrderAhead: boolean;

  // Instructions and the guest's name
  readonly itemLevelInstructions: boolean;
  readonly itemInstructionsMaxLength: number;
  readonly specialInstructionsCharacterLength: number;
  readonly displayGuestNameField: boolean;

  // Availability
  readonly unavailableProducts: Readonly<Record<string, true>>;
  readonly unavailableModifiers: Readonly<Record<string, true>>;
  checkSkuAvailibility: (id: string) => boolean;
  checkMenuItemAvailibility: (
    productId: string,
    dayPartInfo?: readonly DayPart[] | null,
    advanceOrdering?: readonly AdvanceOrdering[] | null,
  ) => { isUnavailable: boolean; unAvailableMessage: string };
  _decodeIsAdvanceOrderingProduct: (isUnavailable: boolean, message: string) => boolean;
  _decodeIsAlcohol: (
    isAlcohol: boolean | undefined,
    subclass: string | undefined,
  ) => { isAlcohol: boolean; toolTipMessage: string };
  _checkSkuIsBeverageItem: (isBeverage: boolean | undefined, isRestricted: boolean) => boolean;
  _decodeIsBeverageItem: (
    isRestricted: boolean,
    isBeverage: boolean | undefined,
    isMandatory: boolean,
  ) => boolean;

  // Display
  readonly isPriceHidden: boolean;
  decodeIfDisplayPrice: (price: number | undefined) => boolean;
  getImageUrl: (imageUrl: string | undefined) => string | undefined;
  readonly showCalories: boolean;
  readonly showTwoColumns: boolean;
  readonly showRequiredLabel: boolean;
  readonly showListItemCollapsedByRequired: boolean;
  readonly hideLegalDisclaimer: boolean;
  readonly hideNutritionalInfoTextOnMenuItemDetails: boolean;
  readonly showListItemWithAccordion: boolean;

  // The guest's choices
  readonly selectedProductId: string | undefined;
  readonly selectedSkuId: string | undefined;
  readonly selectedIds: string[];
  readonly isValid: boolean;
  readonly menuDetailsItemTotalPrice: number;
  selectSKU: (id: string) => void;
  selectOptionBySelectedId: (id: string, isSelected: boolean, skipConfirm?: boolean) => void;
  makeSelectionConfirmTypeOption: (option: ConfigOption) => void;
  unselectChildProperty: (properties: readonly ConfigProperty[] | undefined) => void;

  // The view data of groups and options
  _getProperties: (
    groups: readonly ConfigProperty[],
    level?: number,
  ) => readonly ConfigPropertyViewData[];
  _getOptions: (group: OptionsOfGroup) => {
    mappedOptions: ConfigOptionView[];
    propertyVariant: IMenuItemPropertyVariant;
  };
  _isOptionDisabled: (selectedId: string, isSelected: boolean) => boolean;
  getSelectedOptionsCount: (options: readonly ConfigOptionView[]) => string;
  decodeErrorMessage: (property: Pick<ConfigProperty, "displayName">) => string;
  getTemperatureSelectionTitle: (heading?: string, description?: string) => string | null;
  getTemperatureSelectionPlaceholder: (adminDisplayName?: string) => string;

  // The dish
  readonly menuItem: Partial<MenuItemView>;
  decodeIndicators: (indicators: readonly Indicator[] | undefined) => ItemIndicators;
  decodeSodiumIndicator: (indicators: readonly Indicator[] | undefined) => MenuIndicator | null;
  decodeIsNew: (indicators: readonly Indicator[] | undefined) => boolean;
  readonly nutritionalInfo: { ingredientName: string; facts: unknown }[];
  readonly recommendations: DecodedMenuItem[];

  // Sizes and their groups
  readonly menuItemSkus: SkuView[];
  readonly disableAddForIsBeverageItem: boolean;
  readonly menuItemSku: Partial<SelectedSkuView>;
  readonly showPrice: boolean;
  firstInvalidProperty: () => string | undefined;
}
