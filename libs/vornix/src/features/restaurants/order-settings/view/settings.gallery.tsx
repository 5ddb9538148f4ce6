import { MenuStage } from "vornix/features/menu/testing/menu-stage";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { initi18n } from "vornix/foundation/texts";
import appConfigData from "../../../../../../../sandbox/domains/texts.json";
import { OrderSettings } from "./order-settings";

void initi18n({ appConfigData });

const hours = { startTime: "11:00", endTime: "22:00" };

function offerTimes({ timeModel, orderSettingsModel }: MenuList, more = {}) {
  timeModel.setCapacitySlotsResponse({
    interval: 15,
    leadTime: 25,
    asapCutoffTime: 60,
    times: { lunch: hours },
    ...more,
  } as never);
  orderSettingsModel.setSessionDetails({ orderContext: {} } as never);
  orderSettingsModel.setRestaurantDetailData({
    ...orderSettingsModel.currentRestaurant,
    restaurantName: "Orlando International Drive",
    address: { address1: "8984 International Dr" },
  } as never);
}

const sheet = <OrderSettings fromHeader isOpen onClose={() => {}} />;

export const Scheduled = () => (
  <MenuStage isScreen prepare={(menuList) => offerTimes(menuList)}>
    {sheet}
  </MenuStage>
);

export const AsSoonAsPossible = () => (
  <MenuStage
    isScreen
    prepare={(menuList) => {
      offerTimes(menuList, { asapEnabled: true });
    }}
  >
    {sheet}
  </MenuStage>
);

const withDelivery = (menuList: MenuList, chosen: number) => {
  offerTimes(menuList);
  const { orderSettingsModel: settings } = menuList;
  settings.setRestaurantDetailData({
    ...settings.currentRestaurant,
    features: { externalDeliveryEnabled: true, onlineTogoEnabled: true },
  } as never);
  settings.currentOrderType = chosen;
};

export const ToDelivery = () => (
  <MenuStage isScreen prepare={(menuList) => withDelivery(menuList, 6)}>
    {sheet}
  </MenuStage>
);

export const Delivered = () => (
  <MenuStage
    isScreen
    prepare={(menuList, { user }) => {
      withDelivery(menuList, 6);
      const session = {
        orderContext: { orderTypeValue: 6 },
        deliveryGroup: { address1: "12 Palm Street", city: "Orlando", state: "FL" },
      };
      menuList.orderSettingsModel.setSessionDetails(session as never);
      menuList.menuListModel.setOrderTypeValue(6);
      user.sessionDetails = session as never;
    }}
  >
    {sheet}
  </MenuStage>
);

export const BackToPickup = () => (
  <MenuStage
    isScreen
    prepare={(menuList) => {
      withDelivery(menuList, 0);
      menuList.menuListModel.setOrderTypeValue(6);
    }}
  >
    {sheet}
  </MenuStage>
);
