import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import type { MobilePay } from "vornix/features/mobile-pay/mobile-pay";
import { Route } from "vornix/features/mobile-pay/route";
import { useMobilePay } from "vornix/features/mobile-pay/use-mobile-pay";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import { Center } from "vornix/ui/elements/center";
import { Divider } from "vornix/ui/elements/divider";
import { Text } from "vornix/ui/elements/text";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { openRoute } from "../../navigation/open-route";
import { BackIcon } from "../frame/headers/back-icon";
import type { HeaderProps } from "../frame/headers/header-props";
import { HeaderTitle } from "../frame/headers/header-title";
import { SecureTitle } from "../frame/headers/secure-title";

const plainTitle = "Mobile Pay";
const reviewTitle = "Review Check";
const securePayment = () => t("label.mobilepay.secure_payment", "Secure Payment");

interface BarProps {
  title: ReactNode;
  onBack?: () => void;
  right?: ReactNode;
  onRight?: () => void;
}

const Bar = ({ title, onBack, right, onRight }: BarProps) => (
  <>
    <CustomMobileHeader
      fromMenu
      leftIcon={onBack && <BackIcon />}
      onLeftIconPress={onBack}
      onRightIconPress={onRight}
      rightIcon={right}
      title={title}
    />
    <Divider bg="themeSectionSeparator" />
  </>
);

/** Shown until the visit has begun. */
export const PlainHeader = ({ onBack }: { onBack: () => void }) => (
  <Bar onBack={onBack} title={<HeaderTitle>{plainTitle}</HeaderTitle>} />
);

const RoundIcon = ({ iconName, alt }: { iconName: IconName; alt: string }) => (
  <Center
    bg="mobilePayCheckCloseBackgroundColor"
    borderColor="themeSectionSeparator"
    borderWidth={1}
    boxSize="37px"
    rounded="full"
  >
    <BrandIcon alt={alt} height={18} iconName={iconName} width={18} />
  </Center>
);

interface MobilePayHeaderProps extends HeaderProps {
  /** The back arrow returns to the order tracking that opened Mobile Pay. */
  enforceNavigateBack: boolean;
}

export const MobilePayHeader = observer(function MobilePayHeader({
  navigation,
  enforceNavigateBack,
}: MobilePayHeaderProps) {
  const store = useMobilePay();
  const { isLoggedIn } = useStore().user;
  const logIn = useLogIn();
  const leave = () => navigation.goBack();
  const back = (goBack: () => void) => (enforceNavigateBack ? leave : goBack);
  const guest = isLoggedIn
    ? {}
    : {
        right: (
          <Text color="reserveTableHeaderRightButtonText" variant="LoginHeaderText">
            {"Log In"}
          </Text>
        ),
        onRight: logIn,
      };
  switch (store.route) {
    case Route.CHECK:
    case Route.CHECK_UPDATED:
    case Route.PAYMENT_FAILURE:
      return (
        <Bar
          onBack={back(() => leavePayment(store))}
          title={<SecureTitle>{securePayment()}</SecureTitle>}
          {...guest}
        />
      );
    case Route.CHECKOUT_LOADING:
      return <Bar onBack={leave} title={<HeaderTitle>{securePayment()}</HeaderTitle>} {...guest} />;
    case Route.VIEW_CHECK:
    case Route.DIGITAL_CHECK_LOADING:
      return (
        <Bar
          onRight={() => {
            store.showExitMobilePayDialogue = true;
          }}
          right={<RoundIcon alt="close" iconName="close" />}
          title={<HeaderTitle>{reviewTitle}</HeaderTitle>}
        />
      );
    case Route.CHECK_ERROR:
    case Route.LARGE_PARTY_CHECKS_FOUND:
      return (
        <Bar
          onBack={leave}
          onRight={() => openRoute(navigation, "HowMobilePayWorks")}
          right={<RoundIcon alt="how it works" iconName="text-i" />}
          title={<HeaderTitle>{plainTitle}</HeaderTitle>}
        />
      );
    case Route.CONFIRMATION:
      return (
        <Bar
          onBack={back(() => openRoute(navigation, "Home"))}
          title={<HeaderTitle>{paidTitle(store)}</HeaderTitle>}
          {...guest}
        />
      );
    default:
      return <Bar onBack={leave} title={<HeaderTitle>{plainTitle}</HeaderTitle>} {...guest} />;
  }
});

const paidTitle = ({ payment }: MobilePay) =>
  payment.flow === PaymentFlow.MPAY_OPCIO
    ? t("label.mobilepay.payment_successful", "Payment Successful")
    : plainTitle;

/** Returns to the code entry for a printed check, and to the items for any other. */
function leavePayment(store: MobilePay) {
  if (store.isPrintedCheck) void store.reset();
  else store.route = Route.VIEW_CHECK;
}
