/*
 * Describes one size of a dish as the root of a tree whose next level is the groups in `options`.
 * `selected` is the only writable property, and setting it to true affects the other sizes of the
 * dish as well. The rest is data from the menu record or follows from the choices below the size.
 */
import type { SkuDetail } from "vornix/api/types/menu-details-types";
import type { Choice } from "./choice";
import type { ConfigOption } from "./config-option";
import type { ConfigProperty } from "./config-property";

/** The restaurant group's own pages use these members. */
export interface SKUInterface {
  readonly optionId: string;
  readonly selectedId: string;
  readonly depth: number;
  readonly variant: undefined;

  // Selection
  selected: boolean;
  /**
   * Empty while the size is deselected, even if options below it are still marked as selected.
   */
  readonly selectedConfigOptions: ConfigOption[];

  // The size and the groups below it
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
  setRawMenuBean: (record: SkuDetail) => void;
  /**
   * Builds the groups anew from the current record, so group objects fetched earlier are no longer
   * part of the size.
   */
  processConfigPropertyEntries: () => void;
  readonly displayName: string;
  readonly heading: string;
  readonly description: string | undefined;
  readonly optionName: string | undefined;
  readonly price: number | undefined;
  readonly displayPrice: string | undefined;
  readonly isCollapsible: boolean | undefined;
  readonly isAlcohol: boolean | undefined;
  readonly alcoholSubClassification: string | undefined;
  readonly isFoodItem: boolean | undefined;
  readonly isBeverageItem: boolean | undefined;
  readonly winePairingIds: string[] | undefined;
  readonly nutritionalInfo: { ingredientName: string; facts: unknown }[] | undefined;
  readonly isMultiSelect: boolean;
  readonly isMandatory: boolean;

  // Others
  readonly itemTotalPrice: number;
  readonly pretty: object;
}
