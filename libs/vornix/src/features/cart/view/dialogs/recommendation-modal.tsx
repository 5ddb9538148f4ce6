import { observer } from "mobx-react-lite";
import { useWindowDimensions } from "react-native";
import { RecommendationsSlider } from "vornix/features/menu/browse/cards/recommendations-slider";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { IconButton } from "vornix/widgets/small/icon-button";

/** Opaque, because text showing through would be distracting. */
const backdropColor = "#333333";

/** Recommends dishes before the checkout. Dismissing them continues to the checkout. */
export const RecommendationModal = observer(function RecommendationModal() {
  const menuList = useMenuList();
  const { cartModel, menuListModel } = menuList;
  const { height } = useWindowDimensions();
  const close = () => {
    if (!cartModel.isCheckoutLoading) cartModel.toggleSmartRecommendationMenuListModal(false);
  };
  const goOn = () => {
    if (cartModel.isCheckoutLoading) return;
    close();
    inBackground(menuList.tryCheckout());
  };
  return (
    <Modal
      backdropColor={backdropColor}
      isOpen={cartModel.showSmartRecommendationMenuListModal}
      onClose={goOn}
      size="full"
    >
      <Box
        accessibilityLabel={t("label.cart_crosssell_heading")}
        aria-modal
        flex={1}
        role="dialog"
        tabIndex={-1}
      >
        <IconButton
          alignSelf="flex-end"
          iconColor="smartRecommendationModalCloseIconColor"
          iconName="close"
          iconSize={24}
          label={t("accessibility.button.smart_recommendation_close_button", "close")}
          mr={3}
          onPress={goOn}
        />
        <ScrollView
          contentContainerStyle={{ flexGrow: 1, justifyContent: "center", paddingBottom: 44 }}
        >
          <Box
            height={height > 750 ? "130px" : "85px"}
            justifyContent={height > 750 ? "flex-end" : "flex-start"}
            pb={6}
            px={6}
            variant="smartRecommendationModalHeadingContainer"
          >
            <Text
              color="backgroundWhite"
              fontSize={24}
              role="heading"
              textAlign="center"
              variant="title"
            >
              {t("label.cart_crosssell_heading")}
            </Text>
          </Box>
          <RecommendationsSlider
            from="upsell-recommendation"
            items={menuListModel.checkoutsmartrecommendations}
            onClose={close}
            showCarousel
          />
          <Pressable
            alignSelf="center"
            justifyContent="center"
            minHeight="44px"
            mt={6}
            onPress={goOn}
            px={4}
          >
            <Text variant="noThanksText">{t("label.goto_checkout")}</Text>
          </Pressable>
        </ScrollView>
      </Box>
    </Modal>
  );
});
