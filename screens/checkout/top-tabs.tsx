import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from "@react-navigation/material-top-tabs";
import { Platform } from "react-native";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { areDetailsComplete } from "vornix/features/checkout/view/page/are-details-complete";
import { OrderDetails } from "vornix/features/checkout/view/page/order-details";
import { PaymentPage } from "vornix/features/checkout/view/page/payment-page";
import { useToken } from "vornix/ui/style/use-token";
import { type Navigator, openRoute } from "../../navigation/open-route";
import type { RoutesOf } from "../../navigation/routes";
import { topTabFrame } from "../frame/top-tab-look";
import { CountLabelContainer } from "./count-label-container";

const Tabs = createMaterialTopTabNavigator<RoutesOf<"CheckoutStack">>();

interface TabProps {
  navigation: Navigator;
}

const step = (count: string, label: string): MaterialTopTabNavigationOptions => ({
  title: label,
  tabBarLabel: ({ focused }) => (
    <CountLabelContainer count={count} focused={focused} label={label} />
  ),
});

const OrderDetailsTab = ({ navigation }: TabProps) => (
  <OrderDetails moveToPayment={() => openRoute(navigation, "Payment")} />
);

const PaymentTab = ({ navigation }: TabProps) => (
  <PaymentPage showDetails={() => openRoute(navigation, "OrderDetails")} />
);

/** The two steps of the checkout. */
export function Toptabs() {
  const checkout = useCheckout();
  const [ground, accent] = useToken("colors", ["menuListingTopTabsColor", "primary.100"]);
  return (
    <Tabs.Navigator
      screenOptions={{
        swipeEnabled: false,
        tabBarIndicatorStyle: {
          backgroundColor: Platform.OS === "android" ? "transparent" : accent,
          borderBottomColor: accent,
          borderBottomWidth: 3,
          height: 3,
        },
        tabBarPressColor: "transparent",
        tabBarStyle: { backgroundColor: ground },
      }}
      style={topTabFrame}
    >
      <Tabs.Screen
        component={OrderDetailsTab}
        name="OrderDetails"
        options={step("1", "Order Details")}
      />
      <Tabs.Screen
        component={PaymentTab}
        listeners={({ navigation }) => ({
          tabPress(event) {
            event.preventDefault();
            if (areDetailsComplete(checkout)) openRoute(navigation, "Payment");
          },
        })}
        name="Payment"
        options={step("2", "Payment")}
      />
    </Tabs.Navigator>
  );
}
