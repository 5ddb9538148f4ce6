import { action, computed, observable, observableRef } from "mobx";
import type { ConfigOption } from "./config-option";
import type { ConfigProperty } from "./config-property";
import { findOption, priceOf } from "./options-within";
import type { IMenuItemOptionVariant } from "./variants";

/**
 * What can be chosen about a dish: a size, or an option. Either may lead to groups of further
 * options, which count only while it is selected itself.
 */
export abstract class Choice {
  @observableRef accessor _configProperties: ConfigProperty[] | undefined;
  @observable accessor _selected = false;

  abstract readonly optionId: string;
  abstract readonly selectedId: string;
  /** How far down the tree it stands: a size has 0, its groups 1, their options 2 … */
  abstract readonly depth: number;
  abstract readonly variant?: IMenuItemOptionVariant;
  abstract selected: boolean;
  /** All that is chosen from here on, each option directly before what is chosen below it. */
  abstract readonly selectedConfigOptions: ConfigOption[];

  get options() {
    return this._configProperties;
  }

  /** How many levels stand below. */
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

  /** Selects it, and below it what the menu suggests wherever nothing is chosen yet. */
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

  /** The way from here down to the option; several ways, one after another, if it stands twice. */
  findSelectionTreeForOptionBySelectedId(id: string): Choice[] {
    if (this.selectedId === id) return [this];
    return (this.options ?? []).flatMap((group) => {
      const path = group.findSelectionTreeForOptionBySelectedId(id);
      return path.length ? [this, ...path] : [];
    });
  }
}
