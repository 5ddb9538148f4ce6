import { observable } from "mobx";
import { MenuStage } from "vornix/features/menu/testing/menu-stage";
import { initi18n } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import appConfigData from "../../../../../../sandbox/domains/texts.json";
import { BreadSticksBanner } from "./bread/bread-sticks-banner";
import { ItemAddedToCartPopup } from "./cart-icon/item-added-to-cart-popup";
import { CartItem } from "./item-row/cart-item";
import { OrderSummaryCard } from "./order-summary/order-summary-card";
import { OrderTotalSection } from "./order-summary/order-total-section";
import { galleryLines, galleryPrices, payments } from "./testing/gallery-cart";

void initi18n({ appConfigData });

export const Lines = () => (
  <MenuStage>
    <VStack space={6}>
      {galleryLines.map((line) => (
        <CartItem key={line.id} cartItem={line} id={line.id} />
      ))}
    </VStack>
  </MenuStage>
);

export const PastOrder = () => (
  <MenuStage
    prepare={({ orderHistoryModel }) => {
      orderHistoryModel.currentOrderHistoryItemSummary = {
        order: { paymentGroup: payments },
      } as never;
    }}
  >
    <OrderSummaryCard
      cartItems={galleryLines}
      fromOrderHistory
      orderDetail={{
        order: {
          driverInstructions: "Ring twice",
          orderType: 6,
          shippingGroup: { deliveryDropOffOption: "LEAVE_AT_DOOR" },
          specialInstruction: { silverwareOption: "yes", instructionText: "Extra napkins" },
        } as never,
      }}
      orderType={6}
      priceInfo={galleryPrices}
    />
  </MenuStage>
);

export const Totals = () => (
  <MenuStage
    prepare={(_, store) => {
      const model = { orderInfo: { orderType: 0 }, getPaymentDetails: payments };
      store.orderConfirmation = observable({ orderConfirmationModel: model }) as never;
    }}
  >
    <OrderTotalSection priceInfo={galleryPrices} />
  </MenuStage>
);

const bread = [
  { breadCount: 8, displayName: "Family Lasagna", quantity: 2 },
  { breadCount: 4, displayName: "Minestrone", quantity: 2 },
];
const withBread = ({
  breadSticksModel,
  appAttributes,
}: Parameters<NonNullable<Parameters<typeof MenuStage>[0]["prepare"]>>[0]) => {
  breadSticksModel.isBreadCountEnabled = true;
  breadSticksModel.setAppAttributesData({
    ...appAttributes,
    configs: { breadCountUpsellUrlCatering: "/menu/sides/prod12" },
  } as never);
};

export const Bread = () => (
  <MenuStage prepare={withBread}>
    <VStack space={6}>
      <BreadSticksBanner
        breadStickItems={bread}
        pageName="minicart"
        showUpsellLink
        totalBreadCount={12}
      />
      <BreadSticksBanner pageName="minicart" showUpsellLink totalBreadCount={0} />
    </VStack>
  </MenuStage>
);

export const Added = () => (
  <MenuStage
    isScreen
    prepare={({ cartModel }) => {
      cartModel.setCartData({ commerceItems: [{ quantity: 3 }] } as never);
      const productRef = {
        displayName: "Minestrone",
        largeImageUrl: "/pictures/food/minestrone.webp",
      };
      cartModel.setCurrentItemAddedToCart([{ productRef, quantity: 2 } as never]);
      cartModel.setItemAddedToCartMessageVisibility(true);
    }}
  >
    <VStack alignItems="flex-end" p={4}>
      <ItemAddedToCartPopup onPress={() => {}} />
    </VStack>
  </MenuStage>
);
