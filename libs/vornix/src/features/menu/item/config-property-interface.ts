import type { PropertyDetail } from "vornix/api/types/menu-details-types";
import type { Choice } from "./choice";
import type { ConfigOption } from "./config-option";
import type { IMenuItemOptionVariant, IMenuItemPropertyVariant } from "./variants";

/** The restaurant group's own pages use these members. */
export interface ConfigPropertyInterface {
  setRawPropertyBean: (record: PropertyDetail) => void;
  processConfigOptionEntries: () => void;

  // Data from the menu
  readonly optionId: string;
  readonly heading: string | undefined;
  readonly optionName: string | undefined;
  readonly displayName: string | undefined;
  readonly adminDisplayName: string | undefined;
  readonly description: string | undefined;
  readonly renderingOption: string | undefined;
  readonly defaultSelectedConfigOption: string | undefined;
  readonly isMandatory: boolean;
  readonly isCollapsible: boolean;
  readonly isMultiSelect: boolean;

  // Tree and display
  readonly options: ConfigOption[] | undefined;
  readonly isEmpty: boolean;
  readonly depth: number;
  readonly floor: number;
  readonly isAlcohol: boolean;
  readonly variant: IMenuItemPropertyVariant;
  readonly parentOptionVariant: IMenuItemOptionVariant | undefined;

  // Selection
  readonly isDirty: boolean;
  readonly selected: boolean;
  readonly isInValid: boolean;
  readonly selectedConfigOptions: ConfigOption[];
  readonly selectedIds: string[];
  readonly selectedConfigOptionsPrice: number;
  clearTree: (keptOptionIds?: readonly string[]) => void;
  makeRecursiveDefaultSelections: () => void;
  setIsDirty: (isDirty: boolean, isRecursive?: boolean) => void;

  // Others
  findConfigOptionById: (id: string) => ConfigOption | null;
  findConfigOptionBySelectedId: (id: string) => ConfigOption | null;
  findSelectionTreeForOptionBySelectedId: (id: string) => Choice[];
  readonly pretty: object;
}
