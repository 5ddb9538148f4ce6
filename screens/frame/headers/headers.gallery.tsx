import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { FrameStage, type FrameStageProps } from "../testing/frame-stage";
import { AuthHeader } from "./auth-header";
import { CommonHeader } from "./common-header";
import { MenuDetailsHeader } from "./menu-details-header";
import { MoreHeader } from "./more-header";
import { NoBackHeader } from "./no-back-header";
import { OrderConfirmationHeader } from "./order-confirmation-header";
import { OrderHistoryHeader } from "./order-history-header";
import { PastOrdersHeader } from "./past-orders-header";
import { ReservationStackHeader } from "./reservation-stack-header";
import { SecureCheckoutHeader } from "./secure-checkout-header";

const navigation = {
  getState: () => undefined,
  getParent: () => undefined,
  navigate: () => {},
  canGoBack: () => true,
  goBack: () => {},
  popTo: () => {},
};

const Headers = ({ children, ...stage }: FrameStageProps) => (
  <FrameStage {...stage}>
    <ScrollView contentContainerStyle={{ gap: 12 }}>{children}</ScrollView>
  </FrameStage>
);

const Ordering = (): ReactNode => (
  <>
    <SecureCheckoutHeader navigation={navigation} />
    <ReservationStackHeader navigation={navigation} title="Reserve a Table" />
    <ReservationStackHeader
      fromConfirmation
      navigation={navigation}
      title="Reservation Confirmation"
    />
    <MenuDetailsHeader navigation={navigation} />
    <MoreHeader heading="Edit Profile Information" navigation={navigation} showRightIcon />
    <CommonHeader navigation={navigation} rightIcon="home-inactive" title="Order Tracking" />
    <OrderConfirmationHeader />
    <OrderHistoryHeader navigation={navigation} />
    <PastOrdersHeader navigation={navigation} />
    <NoBackHeader navigation={navigation} title="Confirmation" />
  </>
);

export const SignedOut = () => (
  <Headers>
    <Ordering />
  </Headers>
);

export const SignedIn = () => (
  <Headers isSignedIn itemsInCart={12}>
    <Ordering />
  </Headers>
);

export const SigningIn = () => (
  <Headers>
    <AuthHeader navigation={navigation} />
    <AuthHeader navigation={navigation} onBack={() => {}} />
    <AuthHeader navigation={navigation} onBack={() => {}} title="Change Password" />
    <Box />
  </Headers>
);
