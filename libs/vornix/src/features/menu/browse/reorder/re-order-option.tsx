import { observer } from "mobx-react-lite";
import moment from "moment";
import { useState } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import type { ReorderRecord } from "vornix/features/orders/history/reorder-items";
import { withoutNulls } from "vornix/foundation/lists";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Collapse } from "vornix/ui/elements/collapse";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useToken } from "vornix/ui/style/use-token";
import { ImagesStack } from "vornix/widgets/media/images-stack";
import { DownArrow } from "vornix/widgets/small/down-arrow";
import { IconButton } from "vornix/widgets/small/icon-button";
import { PastOrderItem, unavailable } from "./past-order-item";
import { usePastOrder } from "./use-past-order";

interface ReOrderOptionProps {
  data?: ReorderRecord;
  showExpandedInitially?: boolean;
  /** Adds a heading with a button that hides the order until the next mount. */
  showWantToReorderText?: boolean;
}

/** A past order, which the guest can expand to see its dishes. */
export const ReOrderOption = observer(function ReOrderOption(props: ReOrderOptionProps) {
  const { data, showExpandedInitially = false, showWantToReorderText = true } = props;
  const [isPutAway, setIsPutAway] = useState(false);
  if (!data || isPutAway) return null;
  return (
    <Box space={2}>
      {showWantToReorderText && (
        <HStack alignItems="center" justifyContent="space-between">
          <Text flexShrink={1} fontSize={14} fontWeight={500}>
            {"Want to reorder your previous meal?"}
          </Text>
          <IconButton
            iconName="close-icon-black"
            iconSize={18}
            label={t("accessibility.button.close_reorder", "Close")}
            mr={-3}
            onPress={() => setIsPutAway(true)}
          />
        </HStack>
      )}
      <PastOrder key={data.orderId} order={data} opensFirst={showExpandedInitially} />
    </Box>
  );
});

const PastOrder = observer(
  ({ order, opensFirst }: { order: ReorderRecord; opensFirst: boolean }) => {
    const { orderId, submittedDate, decodedItems, isOrderUnAvailable } = order;
    const { isOpen, setIsOpen, isFailed, load, isAdding, addAll } = usePastOrder(
      orderId,
      opensFirst,
    );
    const date = moment(submittedDate).format("ddd, MMM D, YYYY");
    return (
      <Box bg="mobileBg" radiusValue={16} shadow={2} variant="borderRadiusValue">
        <HStack
          alignItems="center"
          justifyContent="space-between"
          minHeight="60px"
          px={4}
          space={3}
        >
          <Text flexShrink={1} fontSize={14} fontWeight={500}>
            {date}
          </Text>
          {isOrderUnAvailable ? (
            <Text color="secondary.300" fontSize={12} fontWeight={500}>
              {unavailable}
            </Text>
          ) : (
            <Button
              accessibilityLabel={`Add all dishes of ${date}`}
              bg="secondary.300"
              height="36px"
              hitSlop={4}
              onPress={addAll}
              px={4}
              py={0}
              width="96px"
              _text={{ color: "white", fontSize: 12, fontWeight: 500 }}
            >
              {isAdding ? <Spinner color="white" /> : "ADD ALL"}
            </Button>
          )}
        </HStack>
        <Collapse isOpen={!isOpen}>
          <Summary onPress={() => setIsOpen(true)} order={order} />
        </Collapse>
        <Collapse isOpen={isOpen}>
          {decodedItems.map((item) => (
            <PastOrderItem item={item} key={item.id} orderId={orderId} />
          ))}
          {!decodedItems.length && <Waiting isFailed={isFailed} onRetry={load} />}
        </Collapse>
        <Pressable
          accessibilityLabel={`${isOpen ? "Hide" : "Show"} the dishes of ${date}`}
          accessibilityRole="button"
          alignItems="center"
          aria-expanded={isOpen}
          bg="menuCollapsableButton"
          bottomRadiusValue={16}
          hitSlop={{ bottom: 8, top: 8 }}
          justifyContent="center"
          minHeight="28px"
          onPress={() => setIsOpen(!isOpen)}
          variant="borderRadiusValue"
        >
          <Box style={isOpen ? upsideDown : undefined}>
            <DownArrow />
          </Box>
        </Pressable>
      </Box>
    );
  },
);

const upsideDown = { transform: [{ rotate: "180deg" }] };

interface SummaryProps {
  order: ReorderRecord;
  onPress: () => void;
}

function Summary({ order, onPress }: SummaryProps) {
  const { isImageDisplayed } = useMenuList().menuListModel;
  const isRound = useToken(
    "components.Image.variants",
    "menu_item_card_vertical_image_border_radius",
  );
  const items = withoutNulls(order.items);
  const pictures = withoutNulls<string>(
    items.map(({ productLargeImageUrl }) => productLargeImageUrl),
  );
  return (
    <Pressable
      accessibilityRole="button"
      alignItems="center"
      borderColor="recentOrderBorder"
      borderTopWidth={1}
      direction="row"
      onPress={onPress}
      px={4}
      py={3}
      space={4}
    >
      {isImageDisplayed && pictures.length > 0 && (
        <ImagesStack
          height={12}
          imageBorderRadius={isRound ? 6 : 0}
          imagesArray={pictures}
          isURL
          width={12}
        />
      )}
      <Text color="themeGrey" flex={1} fontSize={12} noOfLines={3}>
        {items.map(({ productDisplayName }) => productDisplayName).join(", ")}
      </Text>
    </Pressable>
  );
}

/** A spinner, or a retry button if an order's dishes have failed to load. */
export const Waiting = ({ isFailed, onRetry }: { isFailed: boolean; onRetry: () => void }) => (
  <HStack
    alignItems="center"
    borderColor="recentOrderBorder"
    borderTopWidth={1}
    justifyContent="center"
    minHeight="72px"
    px={4}
    space={3}
  >
    {isFailed ? (
      <>
        <Text flexShrink={1} fontSize={12}>
          {"The dishes of this order can't be loaded now."}
        </Text>
        <Button onPress={onRetry} variant="link">
          {"TRY AGAIN"}
        </Button>
      </>
    ) : (
      <Spinner />
    )}
  </HStack>
);
