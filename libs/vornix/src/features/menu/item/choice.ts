import { action, computed, observable, observableRef } from "mobx";
import type { ConfigOption } from "./config-option";
import type { ConfigProperty } from "./config-property";
import { findOption, priceOf } from "./options-within";
import type { IMenuItemOptionVariant } from "./variants";

/**
 * A size or an option of a dish. Both can have groups of further options, which count only while
 * the choice itself is selected.
 */
export abstract class Choice {
  @observableRef accessor _configProperties: ConfigProperty[] | undefined;
  @observable accessor _selected = false;

  abstract readonly optionId: string;
  abstract readonly selectedId: string;
  /**
   * The level in the dish's tree: 0 for a size, 1 for its groups, 2 for their options, and so on.
   */
  abstract readonly depth: number;
  abstract readonly variant?: IMenuItemOptionVariant;
  abstract selected: boolean;
  /** The selected options from here down. Each option precedes those below it. */
  abstract readonly selectedConfigOptions: ConfigOption[];

  get options() {
    return this._configProperties;
  }

  /** The number of levels below. */
  @computed get floor(): number {
    return this.options?.length ? 1 + Math.max(...this.options.map(({ floor }) => floor)) : 0;
  }

  @computed get isInValid(): boolean {
    return this.selected && Boolean(this.options?.some(({ isInValid }) => isInValid));
  }

  @computed get selectedIds(): string[] {
    return this.selectedConfigOptions.map(({ selectedId }) => selectedId);
  }

  @computed get selectedConfigOptionsPrice(): number {
    return priceOf(this.selectedConfigOptions);
  }

  @action clearTree() {
    this.selected = false;
    for (const group of this.options ?? []) group.clearTree();
  }

  /** Selects this choice, and the default options of groups below it that lack a selection. */
  @action makeRecursiveDefaultSelections() {
    this._selected = true;
    for (const group of this.options ?? []) group.makeRecursiveDefaultSelections();
  }

  findConfigOptionById(id: string): ConfigOption | null {
    if (this.optionId === id) return null;
    return findOption(this.options, "optionId", id);
  }

  findConfigOptionBySelectedId(id: string): ConfigOption | null {
    if (this.selectedId === id) return null;
    return findOption(this.options, "selectedId", id);
  }

  /** Returns the path from here to the option. If the option occurs twice, joins both paths. */
  findSelectionTreeForOptionBySelectedId(id: string): Choice[] {
    if (this.selectedId === id) return [this];
    return (this.options ?? []).flatMap((group) => {
      const path = group.findSelectionTreeForOptionBySelectedId(id);
      return path.length ? [this, ...path] : [];
    });
  }
}
