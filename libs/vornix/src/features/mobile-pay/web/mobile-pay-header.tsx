import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { BackControl } from "vornix/widgets/headers/web/back-control";
import { HomeLogo } from "vornix/widgets/headers/web/home-link";
import { PageBar } from "vornix/widgets/headers/web/page-bar";
import { SignInButton } from "vornix/widgets/headers/web/sign-in-button";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { IconButton } from "vornix/widgets/small/icon-button";
import { Route } from "../route";
import { useMobilePay } from "../use-mobile-pay";

/** White, so that the label is readable on dark headers. */
const signInLook = {
  _pressed: { opacity: 0.7 },
  _text: { variant: "mpHeaderBtnText" },
  bg: "white",
  minHeight: "44px",
  // Leaves room for the logo on phones.
  px: { base: 3, md: 4 },
  variant: "mpHeaderBtn",
} satisfies PressableProps;

export const MobilePayHeader = observer(function MobilePayHeader() {
  const { user } = useStore();
  const { checkModel, route } = useMobilePay();
  const isCheckUnclear = route === Route.CHECK_ERROR || route === Route.LARGE_PARTY_CHECKS_FOUND;
  const explain = () => {
    checkModel.showHowMobilePayWorksModal = true;
  };
  return (
    <PageBar
      borderBottomWidth={{ base: 0, md: 1 }}
      left={<BackControl control={Button} onPress={useBackAction()} variant="mpHeaderBackBtn" />}
      right={
        isCheckUnclear ? (
          <HowItWorks onPress={explain} />
        ) : (
          <SignInButton
            logIn={t("label.mobilepay.header.login.btn", "Log In")}
            logOut={t("label.mobilepay.header.logout.btn", "Log Out")}
            look={signInLook}
            onLogOut={() => user.logout(null, false, false, true)}
          />
        )
      }
    >
      <HomeLogo />
    </PageBar>
  );
});

const payment: readonly Route[] = [Route.CHECK, Route.CHECK_UPDATED, Route.PAYMENT_FAILURE];

function useBackAction() {
  const mobilePay = useMobilePay();
  const { platformUtil } = useStore();
  const { back, query } = useRouter();
  return () => {
    const { route } = mobilePay;
    if (route === Route.VIEW_CHECK) return;
    if (query.from === "order-tracking") back();
    else if (payment.includes(route)) {
      if (mobilePay.payment.flow === PaymentFlow.MPAY_CLQ) inBackground(mobilePay.reset());
      else mobilePay.route = Route.VIEW_CHECK;
    } else if (route === Route.CONFIRMATION) platformUtil.navigateToRoute("/home");
    else back();
  };
}

const HowItWorks = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    bg="mobilePayCheckCloseBackgroundColor"
    iconName="text-i"
    iconSize={20}
    label={t("accessibility.button.mobile_pay_how_it_works", "How it works")}
    onPress={onPress}
    rounded="full"
  />
);
