import { useState } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import type { PropertyProps, SelectOption } from "../choice-props";

type TemperatureWarning = {
  /** The temperature that the guest has selected. */
  on: string;
  /** The temperature that the kitchen suggests instead. */
  to: string;
};

/**
 * Returns a callback that selects or deselects a temperature, and a warning about that temperature,
 * if any. The warning appears only once for each option id.
 */
export function useTemperatureWarning({
  options,
  onSelect,
}: Pick<PropertyProps, "options" | "onSelect">) {
  const { menuDetailModel, menuListModel } = useMenuList();
  const [warning, setWarning] = useState<TemperatureWarning>();

  const select: SelectOption = (id, isSelected) => {
    onSelect(id, isSelected);
    if (menuDetailModel.isDIPO) return;
    const on = options.find((option) => option.id === id)?.skuDisplayName ?? "";
    const { flag, to } = menuListModel.checkTempSliderWarningOptions(on);
    const isNew = flag && !menuListModel._tempSelectionMenuIdsMap.has(id);
    setWarning(isNew ? { on, to } : undefined);
    if (isNew) menuListModel.tempSelectionMenuIdsMap = { key: id, value: true };
  };
  return { warning, select };
}
