import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import type { DishExtrasProps } from "../../item-page/extras/dish-extras";
import { SpecialInstructions } from "../../item-page/extras/special-instructions";
import { ItemIsForInput } from "../../item-page/order/item-is-for-input";
import { useDetailModel } from "../../item-page/place";
import { GoesWellWith } from "./goes-well-with";
import { NutritionalInfoModal } from "./nutritional-info-modal";

/** The content below a dish's choices, on the web site. */
export const SiteExtras = observer(function SiteExtras({ type }: DishExtrasProps) {
  const { restaurantId, menuListModel } = useMenuList();
  const model = useDetailModel(type);
  const { isUnavailable } = model.menuItem;
  const isNarrow = useIsNarrow();
  const isPage = type === "menu-details";
  return (
    <>
      {!isUnavailable && model.itemLevelInstructions && restaurantId ? (
        <SpecialInstructions type={type} />
      ) : null}
      {isPage && <SmallPrint />}
      {isPage && menuListModel.enableMenuDetailsSmartRec && model.recommendations.length > 0 && (
        <GoesWellWith items={model.recommendations} />
      )}
      {/* Wide windows show this input in the bar at the bottom. */}
      {isNarrow && !isUnavailable && model.displayGuestNameField && (
        <ItemIsForInput orderType={type} />
      )}
      {!isNarrow && model.isDIPO && <Box height={90} />}
    </>
  );
});

const SmallPrint = observer(function SmallPrint() {
  const { restaurantId, menuListModel } = useMenuList();
  const model = useDetailModel("menu-details");
  const { legalDisclaimer } = model.menuItem;
  const textStyle = useToken<StyleRecord>("components.Text.variants", "legalDisclaimerText");
  const hasFacts =
    restaurantId && menuListModel.isGridView && !model.hideNutritionalInfoTextOnMenuItemDetails;
  return (
    <Box px={5} py={2}>
      {hasFacts ? (
        <TrackComp dataLinkInfo="menu item details | view nutritional info">
          <Pressable
            accessibilityRole="button"
            alignSelf="flex-start"
            justifyContent="center"
            minHeight="44px"
            onPress={() => model.setShowNutritionalInfo(true)}
          >
            <Text color="infoLinkColor">View Nutritional Info</Text>
          </Pressable>
        </TrackComp>
      ) : null}
      {legalDisclaimer && !model.hideLegalDisclaimer ? (
        <HtmlComp
          baseStyle={{ color: "legalDisclaimerText", ...textStyle }}
          innerHtml={`<p>${legalDisclaimer}</p>`}
        />
      ) : null}
      <NutritionalInfoModal />
    </Box>
  );
});
