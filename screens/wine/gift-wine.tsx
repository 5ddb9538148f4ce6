import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from "@react-navigation/material-top-tabs";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { AddMessage } from "vornix/features/wine/gift-a-wine/view/add-message";
import { AddRecipient } from "vornix/features/wine/gift-a-wine/view/add-recipient";
import { withoutGoneBottles } from "vornix/features/wine/gift-a-wine/view/gift-rows";
import { SelectWine } from "vornix/features/wine/gift-a-wine/view/select-wine";
import { useWineLocker } from "vornix/features/wine/use-wine";
import { useToken } from "vornix/ui/style/use-token";
import type { HeaderPlace } from "../../navigation/header-options";
import { openRoute } from "../../navigation/open-route";
import type { RoutesOf } from "../../navigation/routes";
import { CountLabelContainer } from "../checkout/count-label-container";
import { topTabFrame } from "../frame/top-tab-look";
import { withWineLocker } from "./with-wine-locker";

const Tabs = createMaterialTopTabNavigator<RoutesOf<"GiftWine">>();

/**
 * Returns the last step that the labels can open. Also removes bottles from the gift that have left
 * the locker.
 */
function useOpenStep() {
  const { wineLockerModel: model } = useWineLocker();
  const [step, setStep] = useState(1);
  useEffect(() => {
    model.selectedWinesForGift = withoutGoneBottles(model);
  }, [model]);
  const count = Object.keys(model.selectedWinesForGift).length;
  const { gifteeEmail, recipientLockerID } = model;
  useEffect(() => setStep(count ? 2 : 1), [count]);
  useEffect(() => {
    if (gifteeEmail || recipientLockerID) setStep(3);
  }, [gifteeEmail, recipientLockerID]);
  return step;
}

/** The form to give away wine from the guest's locker, in three steps. */
const GiftWine = observer(function GiftWine({ navigation }: HeaderPlace) {
  const openStep = useOpenStep();
  const [ground, accent] = useToken("colors", ["menuListingTopTabsColor", "primary.100"]);
  const step = (number: number, title: string) => ({
    listeners: {
      tabPress(event: { preventDefault(): void }) {
        if (openStep < Math.max(number, 2)) event.preventDefault();
      },
    },
    options: {
      title,
      tabBarLabel: ({ focused }) => (
        <CountLabelContainer
          count={String(number)}
          focused={focused}
          isDone={openStep > number}
          isSmall
          label={title}
        />
      ),
    } satisfies MaterialTopTabNavigationOptions,
  });
  /** Replaces the form even if another screen covers it, so that the gift isn't sent twice. */
  const confirm = () => navigation.replace("WineGiftConfirmation");
  return (
    <Tabs.Navigator
      backBehavior="order"
      screenOptions={{
        swipeEnabled: false,
        tabBarIndicatorStyle: { backgroundColor: accent, height: 3 },
        tabBarItemStyle: { paddingHorizontal: 0 },
        tabBarPressColor: "transparent",
        tabBarStyle: { backgroundColor: ground },
      }}
      style={topTabFrame}
    >
      <Tabs.Screen name="SelectWine" {...step(1, "Select the Wines")}>
        {(tab) => <SelectWine proceed={() => openRoute(tab.navigation, "AddRecipient")} />}
      </Tabs.Screen>
      <Tabs.Screen name="AddRecipient" {...step(2, "Add Recipient")}>
        {(tab) => <AddRecipient proceed={() => openRoute(tab.navigation, "AddMessage")} />}
      </Tabs.Screen>
      <Tabs.Screen name="AddMessage" {...step(3, "Add Message")}>
        {() => <AddMessage onSent={confirm} />}
      </Tabs.Screen>
    </Tabs.Navigator>
  );
});

export const GiftWineScreen = withWineLocker(GiftWine);
