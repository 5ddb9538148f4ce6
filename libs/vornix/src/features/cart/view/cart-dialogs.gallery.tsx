import { runInAction } from "mobx";
import { galleryDish, MenuStage } from "vornix/features/menu/testing/menu-stage";
import { DineInToPickUpSwitch } from "vornix/features/restaurants/order-settings/view/dine-in-to-pickup-switch";
import { ScheduledOrderForm } from "vornix/features/restaurants/order-settings/view/scheduled-order-form";
import { initi18n } from "vornix/foundation/texts";
import { ErrorDialog } from "vornix/widgets/dialogs/error-dialog";
import { TryAgain } from "vornix/widgets/small/try-again";
import appConfigData from "../../../../../../sandbox/domains/texts.json";
import { GiftCardPresentMessage } from "./dialogs/gift-card-present-message";
import { OrderLimits } from "./dialogs/order-limits";
import { RecommendationModal } from "./dialogs/recommendation-modal";
import { EmptyCartComponent } from "./page/empty-cart";

void initi18n({ appConfigData });

const restaurant = {
  contactDetail: { phoneDetail: [{ type: "Primary", phoneNumber: "4075551001" }] },
} as never;

export const Empty = () => (
  <MenuStage isScreen>
    <EmptyCartComponent restPhoneNumber="4075551001" togoThresholdAmount={1000} />
  </MenuStage>
);

export const Missing = () => (
  <MenuStage isScreen>
    <TryAgain
      onTryAgain={() => {}}
      text="Your items are still in it. Please try again."
      title="We can't show your cart"
    />
  </MenuStage>
);

export const Limit = () => (
  <MenuStage
    isScreen
    prepare={({ cartModel, orderSettingsModel }) => {
      orderSettingsModel.setRestaurantDetailData(restaurant);
      cartModel.setOrderLimitReachedMessageVisibility(true);
    }}
  >
    <OrderLimits />
  </MenuStage>
);

export const TooSmall = () => (
  <MenuStage
    isScreen
    prepare={({ cartModel, orderSettingsModel }) => {
      const session = { cateringDeliveryMinOrderAmountThreshold: 150 };
      orderSettingsModel.setSessionDetails(session as never);
      orderSettingsModel.setRestaurantDetailData(restaurant);
      cartModel.setNotQualifiedDeliveryMessageVisibility(true);
    }}
  >
    <OrderLimits />
  </MenuStage>
);

export const GiftCards = () => (
  <MenuStage
    isScreen
    prepare={({ cartModel }) => cartModel.setGiftCardPresentMessageVisibility(true)}
  >
    <GiftCardPresentMessage />
  </MenuStage>
);

const offered = ["Tiramisu", "Garlic Breadsticks", "Minestrone"].map((name) =>
  galleryDish(name, name.toLowerCase().replace(" ", "-"), { isSimpleProduct: name === "Tiramisu" }),
);

export const Offer = () => (
  <MenuStage
    isScreen
    prepare={({ cartModel, menuListModel }) => {
      Object.defineProperty(menuListModel, "checkoutsmartrecommendations", { value: offered });
      cartModel.toggleSmartRecommendationMenuListModal(true);
    }}
  >
    <RecommendationModal />
  </MenuStage>
);

export const DineIn = () => (
  <MenuStage
    isScreen
    prepare={({ orderSettingsModel }, store) => {
      orderSettingsModel.setSessionDetails({} as never);
      const dineInOrderModel = { isSwitchFromDineInMessageVisible: true };
      runInAction(() => {
        store.dineInOrder = { dineInOrderModel } as never;
      });
    }}
  >
    <DineInToPickUpSwitch />
  </MenuStage>
);

export const AnotherTime = () => (
  <MenuStage
    isScreen
    prepare={({ timeModel }, { appMessages }) => {
      timeModel.setCapacitySlotsResponse({
        interval: 15,
        times: { lunch: { startTime: "11:00", endTime: "22:00" } },
      } as never);
      const text = "Please choose another time for your order.";
      appMessages.showError("New date and time", text, null, null, true);
    }}
  >
    <ErrorDialog dateTimeForm={<ScheduledOrderForm />} />
  </MenuStage>
);
