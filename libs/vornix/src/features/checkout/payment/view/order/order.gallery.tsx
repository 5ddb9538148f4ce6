import { MenuStage } from "vornix/features/menu/testing/menu-stage";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { CartDetailsSummary } from "./cart-details-summary";
import { CTABox } from "./cta-box";
import { OrderInfoBanner } from "./order-info-banner";

const item = (displayName: string, rawtotalprice: number, picture: string, more = {}) => ({
  id: displayName,
  displayName,
  quantity: 1,
  priceInfo: { rawtotalprice },
  productRef: { largeImageUrl: `/pictures/food/${picture}.webp` },
  ...more,
});

const commerceItems = [
  item("Grilled Ribeye with Garlic Butter", 31.99, "ribeye", {
    guestName: "Ana",
    itemInstructions: "Sauce on the side, please.",
    subItem: [{ displayName: "Temperature", configOptionName: "Medium Rare", unitPrice: 0 }],
  }),
  item("Minestrone", 25.47, "minestrone", { quantity: 3 }),
];

export const Banner = () => (
  <MenuStage
    isScreen
    prepare={(menuList, store) => {
      menuList.breadSticksModel.isBreadCountEnabled = true;
      Object.assign(store.user, {
        sessionDetails: { orderContext: { itemCount: 4, orderTypeValue: ORDER_TYPES.TOGO_PICKUP } },
      });
      const breadStickItems = [{ breadCount: 8, displayName: "Minestrone", quantity: 1 }];
      const cartOrder = { commerceItems, subTotalWithoutItemDiscount: 57.46 };
      const breadSticksModel = { breadStickItems, isBreadCountEnabled: true, totalBreadCount: 8 };
      Object.assign(store, { checkout: { breadSticksModel, cartOrder } });
    }}
  >
    <OrderInfoBanner isBagStyle />
    <Box p={4}>
      <CTABox iconName="location-pin-outline-checkout" onPress={() => {}}>
        <Text flex={1}>120 Lake Avenue, Orlando</Text>
      </CTABox>
    </Box>
    <CartDetailsSummary isOpen onClose={() => {}} />
  </MenuStage>
);
