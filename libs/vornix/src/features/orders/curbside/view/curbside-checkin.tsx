import { observer } from "mobx-react-lite";
import { Platform } from "react-native";
import type { CurbsideCheckinSource } from "vornix/foundation/curbside";
import { Box } from "vornix/ui/elements/box";
import { KeyboardAvoidingView } from "vornix/ui/elements/keyboard-avoiding-view";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { CurbsideCheckinSkeleton } from "vornix/widgets/skeletons/curbside-checkin-skeleton";
import { ORDER_STATUS } from "../../tracking/order-status-names";
import { CallNowCTA } from "./call-now-cta";
import { CheckInData } from "./check-in-data";
import { Confirmation } from "./checked-in/confirmation";
import { HeaderComp } from "./header-comp";
import { OopsError } from "./oops-error";
import { useCheckIn, useCurbside } from "./use-check-in";

interface CurbsideCheckinProps {
  /** The order's token. Defaults to that of the order in the curbside store. */
  tokenId?: string;
  checkInSource?: CurbsideCheckinSource;
  /** Opens the order's tracking. */
  onTrackOrder: (token?: string) => void;
}

/** The curbside check-in, where guests in their car report that they have arrived. */
export const CurbsideCheckin = observer(function CurbsideCheckin(props: CurbsideCheckinProps) {
  const { isLoading } = useCheckIn(props.tokenId, props.checkInSource);
  return isLoading ? <CurbsideCheckinSkeleton /> : <Page onTrackOrder={props.onTrackOrder} />;
});

const { CHECK_OPEN, OPEN, FIREDTOKITCHEN, PREPARED, ...over } = ORDER_STATUS;
const awaited: (string | undefined)[] = [CHECK_OPEN, OPEN, FIREDTOKITCHEN, PREPARED];
const settled: (string | undefined)[] = ["JUST_CHECKED_IN", "CHECKED_IN", ...Object.values(over)];

const Page = observer(function Page(props: Pick<CurbsideCheckinProps, "onTrackOrder">) {
  const { orderStatus, restaurant } = useCurbside().curbsideModel;
  const isSettled = settled.includes(orderStatus);
  if (!isSettled && !awaited.includes(orderStatus)) return <OopsError />;
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === "ios" ? "padding" : undefined}
      bg="mobilePaymentsScreenBg"
      flex={1}
      keyboardVerticalOffset={100}
    >
      <ScrollView
        bg="role.card"
        contentContainerStyle={{ flexGrow: 1 }}
        flex={1}
        keyboardShouldPersistTaps="handled"
      >
        <HeaderComp />
        <Box flex={1}>{isSettled ? <Confirmation {...props} /> : <CheckInData {...props} />}</Box>
      </ScrollView>
      {isSettled && <CallNowCTA phoneNumber={restaurant?.phoneNumber} />}
    </KeyboardAvoidingView>
  );
});
