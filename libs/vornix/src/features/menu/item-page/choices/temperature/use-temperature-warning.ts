import { useState } from "react";
import { useMenuList } from "../../../use-menu-list";
import type { PropertyProps, SelectOption } from "../choice-props";

type TemperatureWarning = {
  /** What the guest has chosen. */
  on: string;
  /** What the kitchen would rather do. */
  to: string;
};

/**
 * Selects a temperature, and says when the kitchen advises against it. The guest is told once and
 * then never again; one who orders at the table has the server to ask.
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
