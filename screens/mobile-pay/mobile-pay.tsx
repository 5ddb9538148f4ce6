import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { useStore } from "vornix/core/use-store";
import { ScanOrType } from "vornix/features/mobile-pay/view/code-entry/scan-or-type";
import { MobilePayScenarios } from "vornix/features/mobile-pay/view/mobile-pay-scenarios";
import type { MobilePayMoves } from "vornix/features/mobile-pay/view/moves";
import { useVisit } from "vornix/features/mobile-pay/view/use-visit";
import { Box } from "vornix/ui/elements/box";
import { UserLoginPopUp } from "vornix/widgets/dialogs/user-login-popup";
import { type Navigator, openRoute } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";
import { trackOrder } from "../../navigation/track-order";
import { MobilePayHeader, PlainHeader } from "./mobile-pay-header";

interface MobilePayProps {
  navigation: Navigator;
  route: Route<"MobilePay">;
}

const movesOf = (navigation: Navigator): MobilePayMoves => ({
  goHome: () => openRoute(navigation, "Home"),
  explain: () => openRoute(navigation, "HowMobilePayWorks"),
  trackOrder: (shortToken) => trackOrder(navigation, shortToken),
});

/** The screens to pay a check. */
export const MobilePay = observer(function MobilePay({ navigation, route }: MobilePayProps) {
  const moves = useMemo(() => movesOf(navigation), [navigation]);
  const isOpen = useVisit(readParam(route.params, "codesObj"), moves.goHome);
  const isFromTracking = Boolean(readParam(route.params, "fromOrderTracking"));
  if (!isOpen) {
    return (
      <Box bg="mobilePayBgColor" flex={1}>
        <PlainHeader onBack={() => navigation.goBack()} />
      </Box>
    );
  }
  return (
    <Box bg="mobilePayBgColor" flex={1}>
      <MobilePayHeader enforceNavigateBack={isFromTracking} navigation={navigation} />
      <MobilePayScenarios
        codeEntry={
          <ScanOrType
            scanCode={(onDataCapture) => openRoute(navigation, "QRScanner", { onDataCapture })}
          />
        }
        moves={moves}
      />
      <MembersOnly goHome={moves.goHome} />
    </Box>
  );
});

const MembersOnly = observer(function MembersOnly({ goHome }: Pick<MobilePayMoves, "goHome">) {
  const { user } = useStore();
  const { loginModal } = user;
  const close = () => {
    loginModal.showLoginModal = false;
  };
  return (
    <UserLoginPopUp
      bodyData="MobilePay is only available to the logged-in user."
      isOpen={loginModal.showLoginModal}
      onClose={() => {
        close();
        goHome();
      }}
      primaryButtonAction={() => {
        close();
        void user.doLogin();
      }}
    />
  );
});
