import type { OptionDetail } from "vornix/api/types/menu-details-types";
import type { Choice } from "./choice";
import type { ConfigOption } from "./config-option";
import type { ConfigProperty } from "./config-property";
import type { IMenuItemOptionVariant } from "./variants";

/** The restaurant group's own pages use these members. */
export interface ConfigOptionInterface {
  readonly optionId: string;
  readonly selectedId: string;
  readonly depth: number;
  readonly variant: IMenuItemOptionVariant;

  // Selection
  selected: boolean;
  readonly selectedConfigOptions: ConfigOption[];

  // The option and the groups below it
  readonly options: ConfigProperty[] | undefined;
  readonly floor: number;
  readonly isInValid: boolean;
  readonly selectedIds: string[];
  readonly selectedConfigOptionsPrice: number;
  clearTree: () => void;
  makeRecursiveDefaultSelections: () => void;
  findConfigOptionById: (id: string) => ConfigOption | null;
  findConfigOptionBySelectedId: (id: string) => ConfigOption | null;
  findSelectionTreeForOptionBySelectedId: (id: string) => Choice[];

  // Data from the menu
  setRawSkuBean: (record: OptionDetail) => void;
  processConfigPropertyEntries: () => void;
  readonly optionType: string | undefined;
  readonly displayName: string | undefined;
  readonly name: string | undefined;
  readonly optionName: string | undefined;
  readonly heading: string | undefined;
  readonly skuDisplayName: string | undefined;
  readonly description: string | undefined;
  readonly selectionDisplayName: string | undefined;
  readonly price: number | undefined;
  readonly displayPrice: string | undefined;
  readonly mobileAppSmallImage: string | undefined;
  readonly mobileAppLargeImage: string | undefined;
  readonly thumbnailImage: string | undefined;
  readonly isFoodItem: boolean | undefined;
  readonly isAlcohol: boolean | undefined;
  readonly isBeverageItem: boolean | undefined;
  readonly alcoholSubClassification: string | undefined;

  // Others
  readonly parent: ConfigProperty;
  readonly makeOptionsAsListWithCarousels: boolean;
  propertyDirty: boolean;
  readonly pretty: object;
}
