import { observer } from "mobx-react-lite";
import moment from "moment";
import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import type { ReorderRecord } from "vornix/features/orders/history/reorder-items";
import { noOnlineOrders, takesOnlineOrders } from "vornix/features/restaurants/online-orders";
import { withoutNulls } from "vornix/foundation/lists";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import {
  Accordion,
  AccordionDetails,
  AccordionItem,
  AccordionSummary,
} from "vornix/ui/overlay/accordion";
import { Tooltip } from "vornix/ui/overlay/tooltip";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { Waiting } from "../../browse/reorder/re-order-option";
import { usePastOrder } from "../../browse/reorder/use-past-order";
import { PreviousOrderItem } from "./previous-order-item";

interface PreviousOrderProps {
  order: ReorderRecord;
  isDefaultExpanded?: boolean;
}

/** A past order, which the guest can expand to see its dishes. */
export const PreviousOrder = observer(function PreviousOrder(props: PreviousOrderProps) {
  const { order, isDefaultExpanded = false } = props;
  const { orderId, decodedItems } = order;
  const { isOpen, setIsOpen, isFailed, load, ...adding } = usePastOrder(orderId, isDefaultExpanded);
  const isNarrow = useIsNarrow();
  const date = moment(order.submittedDate).format("ddd, MMM DD YYYY");
  return (
    <Accordion
      bg="cardColor"
      borderColor="themeSectionSeparator"
      mb={4}
      ref={useScrollToSelectedOrder(orderId)}
    >
      <AccordionItem isExpanded={isOpen} onToggle={setIsOpen}>
        <HStack
          alignItems="center"
          bg="previousOrderAccordionHeaderBgColor"
          minHeight={isOpen ? { base: "56px", md: "72px" } : { base: "102px", md: "96px" }}
          pr={{ base: 3, md: 5 }}
        >
          <AccordionSummary
            accessibilityLabel={`${isOpen ? "Hide" : "Show"} the dishes of ${date}`}
            alignSelf="stretch"
            flex={1}
            justifyContent="flex-start"
            px={{ base: 4, md: 5 }}
            space={4}
            _hover={{}}
          >
            <Box alignItems="center" width="12px">
              <ArrowIcon
                direction={isOpen ? "down" : "right"}
                height={12}
                stroke="themeTextColor"
                width={7}
              />
            </Box>
            <Box flex={1} space={1}>
              <Text color="themeTextColor" variant="previousOrderAccordionHeaderMobileText">
                {date}
              </Text>
              {!isOpen && (
                <Text noOfLines={isNarrow ? 2 : 1} variant="previousOrderItemString">
                  {withoutNulls(order.items)
                    .map(({ productDisplayName }) => productDisplayName)
                    .join(", ")}
                </Text>
              )}
            </Box>
          </AccordionSummary>
          {isOpen && <AddAll {...adding} isDisabled={order.isOrderUnAvailable} />}
        </HStack>
        <AccordionDetails py={0}>
          {decodedItems.map((item, index) => (
            <PreviousOrderItem
              isLast={index === decodedItems.length - 1}
              item={item}
              key={item.id}
              orderId={orderId}
            />
          ))}
          {!decodedItems.length && <Waiting isFailed={isFailed} onRetry={load} />}
        </AccordionDetails>
      </AccordionItem>
    </Accordion>
  );
});

/** Scrolls the order into view once if it is the selected one. Returns the ref for its element. */
function useScrollToSelectedOrder(orderId: string) {
  const { orderHistoryModel } = useMenuList();
  const box = useRef<View>(null);
  const isSelected = orderHistoryModel.selectedOrderId === orderId;
  useEffect(() => {
    if (!isSelected) return;
    // Wait until the order has begun to expand.
    const timer = setTimeout(() => {
      const element = box.current as unknown as HTMLElement | null;
      element?.scrollIntoView?.({ behavior: "smooth", block: "center" });
      orderHistoryModel.selectedOrderId = "";
    }, 300);
    return () => clearTimeout(timer);
  }, [isSelected, orderHistoryModel]);
  return box;
}

interface AddAllProps {
  isAdding: boolean;
  addAll: () => void;
  isDisabled: boolean;
}

const AddAll = observer(function AddAll({ isAdding, addAll, isDisabled }: AddAllProps) {
  const takesOrders = takesOnlineOrders(useMenuList().orderSettingsModel.currentRestaurant);
  const header = useIsNarrow()
    ? "reorder previous order accordion mobile header"
    : "reorder accordion desktop header";
  const button = (
    <TrackComp dataLinkInfo={`${header} | add all to cart`}>
      <Button
        isDisabled={!takesOrders || isDisabled}
        minHeight="44px"
        minWidth="120px"
        onPress={addAll}
        px={3}
        py={0}
        variant="unstyled"
      >
        {isAdding ? (
          <Spinner />
        ) : (
          <Text
            fontSize={{ base: 13, md: 18 }}
            textTransform="uppercase"
            variant="reorderAddButtonText"
          >
            ADD All To Cart
          </Text>
        )}
      </Button>
    </TrackComp>
  );
  if (takesOrders) return button;
  return (
    <Tooltip hasArrow label={noOnlineOrders()} openDelay={100}>
      {button}
    </Tooltip>
  );
});
