import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { changeSize } from "../item/change-size";
import { MenuItemCustomizations } from "./choices/menu-item-customizations";
import { ShowValidations } from "./choices/show-validations";
import { type ItemPlace, useDetailModel } from "./place";
import { SkuSelector } from "./sizes/sku-selector";

/** The choices for a dish: its size, and the size's groups of options. */
export const DishChoices = observer(function DishChoices({ type }: { type: ItemPlace }) {
  const model = useDetailModel(type);
  const selectSize = useCallback((id: string) => changeSize(model, id), [model]);
  const { menuItem, menuItemSku, menuItemSkus, disableAddForIsBeverageItem } = model;
  const { isUnavailable, isAdvanceOrderingProduct } = menuItem;
  if (isUnavailable && !isAdvanceOrderingProduct) return null;
  const heading = disableAddForIsBeverageItem
    ? t("label.sku.heading.portion_option", "Options")
    : t("heading.portion_size", "Options");
  return (
    <>
      {(menuItemSkus.length > 1 || isAdvanceOrderingProduct) && (
        <SkuSelector
          name={heading}
          onSkuPress={selectSize}
          overridePortionSelectionTitle={disableAddForIsBeverageItem}
          selectedDescription={menuItemSku.name}
          showRequiredLabel={model.showRequiredLabel}
          skus={menuItemSkus}
        />
      )}
      {/* Needed to scroll to a missing choice: the groups' offsets are relative to this box. */}
      <Box onLayout={({ nativeEvent }) => model.setUpperSectionHeight(nativeEvent.layout.y)}>
        <ShowValidations value={model.showValidations}>
          <MenuItemCustomizations
            onSelect={model.selectOptionBySelectedId}
            properties={menuItemSku.properties}
            type={type}
          />
        </ShowValidations>
      </Box>
    </>
  );
});
