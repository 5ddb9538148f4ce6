import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { Platform } from "react-native";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { CreateAnAccount } from "vornix/features/orders/confirmation/view/invitations/create-an-account";
import { JoinEClub } from "vornix/features/orders/confirmation/view/invitations/join-eclub";
import { usePlacedOrder } from "vornix/features/orders/confirmation/view/use-placed-order";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { KeyboardAvoidingView } from "vornix/ui/elements/keyboard-avoiding-view";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { DateAndLocation } from "../date-and-location";
import { useDineInOrder } from "../use-dine-in-order";
import { ContactSummary } from "./contact-summary";
import { OrderItemsDetail } from "./order-items-detail";
import { OrderPlacedConfirmation } from "./order-placed-confirmation";

interface DineInConfirmationProps {
  orderId?: string;
}

/** The confirmation of a dine-in order that was placed ahead. */
export const DineInConfirmation = observer(function DineInConfirmation({
  orderId,
}: DineInConfirmationProps) {
  const root = useStore();
  const { isLoading } = usePlacedOrder(orderId, async () => {
    await root.initComponent("DineInOrder");
    await root.dineInOrder?.getLastOrderData(orderId);
  });
  useEffect(() => root.user.analyticsModel.dispatchPageViewEvent("DIPO Confirmation"), [root]);
  return (
    <Box bg="dineInPageBackground" flex={1}>
      {isLoading || !root.dineInOrder ? <LoadingSpinner /> : <Page />}
    </Box>
  );
});

const Page = observer(function Page() {
  const { user } = useStore();
  const store = useDineInOrder();
  const isNarrow = useIsNarrow();
  const isApp = useIsPhoneApp();
  const { bottom } = useInsets();
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === "ios" ? "padding" : undefined}
      flex={1}
      keyboardVerticalOffset={110}
    >
      <ScrollView
        contentContainerStyle={{ flexGrow: 1, paddingBottom: isApp ? bottom + 8 : 0 }}
        flex={1}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <Box alignSelf="center" mb={2} width={isNarrow ? "100%" : "70%"}>
          <OrderPlacedConfirmation />
          <Box bg="role.card">
            <DateAndLocation />
            <Divider bg="themeSectionSeparator" />
            <VStack p={4} space={5}>
              <OrderItemsDetail />
              <Divider bg="themeSectionSeparator" />
              <ContactSummary />
            </VStack>
          </Box>
        </Box>
        <Box alignSelf="center" width={isNarrow ? "100%" : "75%"}>
          {!user.isLoggedIn && (
            <CreateAnAccount createAccountAction={() => user.doLogin(true)} dineInOrder={store} />
          )}
          <JoinTheClub />
        </Box>
        <BrandFooter />
      </ScrollView>
    </KeyboardAvoidingView>
  );
});

const JoinTheClub = observer(function JoinTheClub() {
  const store = useDineInOrder();
  const { secondarySignupSources, signUpSource, userEmail } = store.dineInConfirmationModel;
  const source = useIsNarrow() ? signUpSource.mobile : signUpSource.desktop;
  return (
    <JoinEClub
      currentConceptCode={useStore().common.appAttributes?.currentConceptCode}
      customerEmail={userEmail}
      secondarySources={secondarySignupSources}
      subscribeAction={(email, clubs) => store.setJoinEClub(email, source ?? "", clubs)}
    />
  );
});
