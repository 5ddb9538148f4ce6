import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { TrackingStep } from "../tracking-steps";

/** A step of the tracking, with the line to the next step. */
export function OrderStatus(step: TrackingStep) {
  const { isCurrent, isCompleted, isLast, time, timeMessage } = step;
  return (
    <HStack aria-current={isCurrent ? "step" : undefined} space={3}>
      <VStack alignItems="center" opacity={isCurrent || isCompleted ? 1 : 0.4} width="24px">
        <Marker isCompleted={isCompleted} isCurrent={isCurrent} />
        {!isLast && <Box bg="primary.100" flex={1} width="2px" />}
      </VStack>
      <HStack flex={1} opacity={isCurrent ? 1 : 0.5} pb={isLast ? 0 : 5} space={3}>
        <BrandIcon height={40} iconName={step.statusIconName} mt="-8px" width={40} />
        <VStack flex={1} space={1}>
          <Text lineHeight={6} variant="orderStatusTitle">
            {step.title}
          </Text>
          <Text lineHeight={4} variant="orderStatusSubText">
            {step.subTitle}
          </Text>
          {isCurrent && timeMessage ? (
            <Text lineHeight={4} mt={0} variant="orderStatusTimeMessage">
              {timeMessage}
            </Text>
          ) : null}
        </VStack>
        {time ? (
          <Text lineHeight={6} variant="orderStatusTime">
            {time}
          </Text>
        ) : null}
      </HStack>
    </HStack>
  );
}

function Marker({ isCompleted, isCurrent }: Pick<TrackingStep, "isCompleted" | "isCurrent">) {
  const iconName = isCompleted
    ? "order-status-checked"
    : isCurrent
      ? "order-status-active"
      : undefined;
  return (
    <Center
      bg={isCurrent && !isCompleted ? "transparent" : "orderStatusCircleBg"}
      borderColor="orderStatusCircleBg"
      borderWidth={2}
      boxSize="24px"
      rounded="full"
    >
      {iconName ? (
        <BrandIcon
          fill={isCompleted ? "white" : "orderStatusCircleBg"}
          height={16}
          iconName={iconName}
          width={16}
        />
      ) : (
        <Box bg="white" boxSize="8px" rounded="full" />
      )}
    </Center>
  );
}
