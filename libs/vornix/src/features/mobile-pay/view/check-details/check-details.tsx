import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect } from "react";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { FullBottomButton } from "vornix/widgets/small/full-bottom-button";
import { Route } from "../../route";
import { useMobilePay } from "../../use-mobile-pay";
import { BillingTotal } from "./billing-total";
import { CheckItems } from "./check-items";
import { NotYourCheck, QuestionsAboutCheck } from "./check-notes";
import { TableDetails } from "./table-details";
import { useSlowScroll } from "./use-slow-scroll";

/** The check's items and amounts, with a button that opens the payment. */
export const CheckDetails = observer(function CheckDetails() {
  const store = useMobilePay();
  const { analyticsModel, payment } = store;
  const scroll = useSlowScroll();
  useEffect(() => {
    analyticsModel.dispatchPageViewEvent("Mobile Pay | viewCheck", payment.flow);
  }, [analyticsModel, payment]);
  const goOn = () => {
    store.shownInitialCheckForMPAY = true;
    store.route = Route.CHECK;
    store.dispatchMobilePayCTAClick("Continue to Payment");
  };
  const isOrder = payment.flow === PaymentFlow.MPAY_OPCIO;
  return (
    <Box bg="mobilePayCheckBackground" flex={1}>
      <ScrollView flex={1} scrollEventThrottle={16} {...scroll}>
        <VStack px={5} py={6} space={5}>
          <CheckHead />
          {!isOrder && <Staff />}
          <Part>
            <CheckItems />
          </Part>
          <Part>
            <BillingTotal />
          </Part>
          {payment.flow === PaymentFlow.MPAY_TLQ && (
            <Part>
              <NotYourCheck />
            </Part>
          )}
          <Part>
            <TableDetails />
          </Part>
          {isOrder && (
            <Part>
              <QuestionsAboutCheck />
            </Part>
          )}
        </VStack>
      </ScrollView>
      <Box bg="mobilePayBgColor" pb={`${useInsets().bottom || 10}px`} shadow={9}>
        <FullBottomButton
          buttonAction={goOn}
          buttonLabel={`${store.shownInitialCheckForMPAY ? "Return" : "Continue"} to Payment`}
        />
      </Box>
    </Box>
  );
});

const Part = ({ children }: { children: ReactNode }) => (
  <VStack space={5}>
    <Divider bg="mobilePayCheckDividerColor" />
    {children}
  </VStack>
);

const HeadLine = ({ text }: { text?: string | null }) => (
  <Box minH="20px">
    {text ? (
      <Text textAlign="center" variant="cdHeaderText">
        {text}
      </Text>
    ) : null}
  </Box>
);

/** The restaurant's address. Its lines keep their height while the address loads. */
const CheckHead = observer(function CheckHead() {
  const { address, phoneNumber } = useMobilePay().restaurantDetails ?? {};
  const { address1, address2, city, state, zipCode } = address ?? {};
  const town = [city, [state, String(zipCode ?? "").slice(0, 5)].filter(Boolean).join(" ")];
  return (
    <VStack alignItems="center" space={1}>
      <BrandIcon height={85} iconName="brand-logo-check-variant" mb={3} width={180} />
      <HeadLine text={[address1, address2].filter(Boolean).join(" ")} />
      <HeadLine text={town.filter(Boolean).join(", ")} />
      <HeadLine text={formatPhoneNumber(phoneNumber)} />
    </VStack>
  );
});

const Staff = observer(function Staff() {
  const { managingPartnerName, serverName } = useMobilePay().checkModel.checkDetails;
  if (!managingPartnerName && !serverName) return null;
  return (
    <VStack alignItems="center" space={1}>
      {managingPartnerName ? <HeadLine text={`Managing Partner: ${managingPartnerName}`} /> : null}
      {serverName ? <HeadLine text={`Proudly Served by: ${serverName}`} /> : null}
    </VStack>
  );
});
