import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import type { DishNavigation } from "../head/menu-item-info";
import { ItemIsForInput } from "../order/item-is-for-input";
import { type ItemPlace, useDetailModel } from "../place";
import { LegalDisclaimer } from "./legal-disclaimer";
import { RecommendationsBand } from "./recommendations-band";
import { RecommendedWines } from "./recommended-wines";
import { SpecialInstructions } from "./special-instructions";

export interface DishExtrasProps {
  type: ItemPlace;
  navigation?: DishNavigation;
}

/** The content below a dish's choices, such as special instructions and recommendations. */
export const DishExtras = observer(function DishExtras({ type, navigation }: DishExtrasProps) {
  const { restaurantId, menuListModel } = useMenuList();
  const model = useDetailModel(type);
  const { isUnavailable, legalDisclaimer, winePairingIds } = model.menuItem;
  const isNarrow = useIsNarrow();
  const isPage = type === "menu-details";
  return (
    <>
      {!isUnavailable && model.itemLevelInstructions && restaurantId ? (
        <SpecialInstructions type={type} />
      ) : null}
      {legalDisclaimer && !model.hideLegalDisclaimer ? (
        <LegalDisclaimer html={legalDisclaimer} />
      ) : null}
      {isPage && menuListModel.enableMenuDetailsSmartRec && model.recommendations.length > 0 && (
        <RecommendationsBand items={model.recommendations} navigation={navigation} />
      )}
      {winePairingIds?.length ? (
        <RecommendedWines key={restaurantId} winePairingIds={winePairingIds} />
      ) : null}
      {isNarrow && !isUnavailable && model.displayGuestNameField && (
        <ItemIsForInput orderType={type} />
      )}
      {!isNarrow && model.isDIPO && <Box height={90} />}
    </>
  );
});
