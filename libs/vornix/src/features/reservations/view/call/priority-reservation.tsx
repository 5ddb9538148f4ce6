import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { usePriorityCall } from "./use-priority-call";

const label = "Call for A Priority Reservation";

/** Invites members of the wine locker to call the restaurant. */
export const PriorityReservation = observer(function PriorityReservation() {
  const { platformUtil, user } = useStore();
  const { isCalling, callRestaurant } = usePriorityCall();
  useEffect(() => inBackground(platformUtil.requestMicrophonePermission()), [platformUtil]);
  return (
    <VStack px={4} space={3}>
      <VStack bg="role.dark" p={5} radiusValue={8} space={5} variant="borderRadiusValue">
        <Text color="role.onDark" fontSize={14} lineHeight={21} textAlign="center">
          {`Our apologies, ${user.userProfile?.firstName ?? ""}, but the reservation you requested is not available. As a Wine Locker Member we invite you to call us directly to accommodate your reservation request.`}
        </Text>
        <Pressable
          _pressed={{ opacity: 0.7 }}
          accessibilityLabel={label}
          alignItems="center"
          aria-busy={isCalling}
          borderColor="role.onDark"
          borderWidth={1}
          direction="row"
          gap={3}
          justifyContent="center"
          minH="48px"
          onPress={callRestaurant}
          px={4}
          radiusValue={8}
          role="button"
          variant="borderRadiusValue"
        >
          {isCalling ? (
            <Spinner color="white" size="sm" />
          ) : (
            <BrandIcon alt="" height={18} iconName="phone-dialer-white" width={18} />
          )}
          <Text color="role.onDark" flexShrink={1} fontSize={14} fontWeight={500}>
            {label}
          </Text>
        </Pressable>
      </VStack>
      <Text color="role.muted" fontSize={12} lineHeight={18} textAlign="center">
        Or simply click on the calendar above to select a different time or date.
      </Text>
    </VStack>
  );
});
