import { observer } from "mobx-react-lite";
import moment from "moment";
import { useState } from "react";
import { siteAddress } from "vornix/features/menu/site-address";
import { chooseRestaurant } from "vornix/features/ordering/restaurant/ask-for-restaurant";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import type { ReorderRecord } from "vornix/features/orders/history/reorder-items";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Divider } from "vornix/ui/elements/divider";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { KitProps } from "vornix/ui/style/style-types";
import { useIsMounted } from "vornix/widgets/hooks/use-is-mounted";
import { ImagesStack } from "vornix/widgets/media/images-stack";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface RecentOrdersListItemProps {
  previousOrder: ReorderRecord;
  /** If `isLocationSelected` is false, the guest chooses a restaurant first. */
  addToCartAction: () => Promise<unknown>;
  isLocationSelected: boolean;
  width?: KitProps["width"];
}

const pictureBackground = {
  bg: "role.section",
  height: "44px",
  position: "absolute",
  radiusValue: 6,
  variant: "borderRadiusValue",
  width: "47px",
} as const;

export const RecentOrdersListItem = observer(function RecentOrdersListItem(
  props: RecentOrdersListItemProps,
) {
  const { previousOrder, isLocationSelected, width } = props;
  const { menuList: menu, menuListModel } = useMenuList();
  const { items = [], submittedDate, amount } = previousOrder;
  const pictures = items.flatMap(({ productLargeImageUrl: url }) => (url ? siteAddress(url) : []));
  return (
    <Box
      bg="homeScreenRecentOrdersListItembackgroundColor"
      radiusValue={16}
      style={{ boxShadow: "0 1px 4px rgba(0, 0, 0, 0.16)" }}
      variant="borderRadiusValue"
      width={width}
    >
      <HStack alignItems="center" p={3} space={3}>
        {menuListModel.isImageDisplayed && pictures.length > 0 && (
          <Box>
            <Box {...pictureBackground} />
            <ImagesStack
              height="44px"
              imageBorderRadius={6}
              imagesArray={pictures}
              isURL
              width="47px"
            />
          </Box>
        )}
        <Box flex={1} space={0.5}>
          <Text color="role.text" fontSize={14} noOfLines={1}>
            {items.map(({ productDisplayName }) => productDisplayName).join(", ")}
          </Text>
          <Text color="homeScreenRecentOrdersListItemSubTextColor" fontSize={13}>
            {`${items.length} item${items.length > 1 ? "s" : ""}`}
          </Text>
        </Box>
      </HStack>
      <Divider bg="recentOrderDividerBg" />
      <HStack alignItems="center" minHeight="60px" pl={3} pr={2} space={2}>
        <Text
          color="homeScreenRecentOrdersListItemSubTextColor"
          flexShrink={1}
          fontSize={13}
          noOfLines={1}
        >
          {submittedDate ? moment(submittedDate).format("MMM DD, YYYY") : ""}
        </Text>
        <Divider
          alignSelf="center"
          bg="homeScreenRecentOrdersListItemDividerColor"
          height="14px"
          orientation="vertical"
        />
        <Text color="recentOrdersListItemPrice" flexGrow={1} fontSize={14} fontWeight={500}>
          {menuListModel.showFormattedPrice(amount)}
        </Text>
        {isLocationSelected && menu && previousOrder.isOrderUnAvailable ? (
          <Text color="secondary.300" fontSize={10} fontWeight={500} textTransform="uppercase">
            Currently Unavailable
          </Text>
        ) : (
          <AddAgain {...props} />
        )}
      </HStack>
    </Box>
  );
});

function AddAgain({ addToCartAction, isLocationSelected }: RecentOrdersListItemProps) {
  const menuList = useMenuList();
  const [isAdding, setIsAdding] = useState(false);
  const isMounted = useIsMounted();
  async function add() {
    if (isAdding) return;
    setIsAdding(true);
    await ignoreFailure(addToCartAction());
    if (isMounted.current) setIsAdding(false);
  }
  const press = () =>
    isLocationSelected ? void add() : chooseRestaurant(menuList, addToCartAction);
  return (
    <TrackComp dataLinkInfo="Homescreen|add to cart">
      <Button
        _text={{
          color: "homeScreenRecentOrdersListItemButtonTextColor",
          fontSize: 12,
          fontWeight: 500,
        }}
        accessibilityLabel="ADD TO CART"
        bg="secondary.300"
        height="44px"
        onPress={press}
        px={3}
        py={0}
        radiusValue={8}
        variant="borderRadiusValue"
        width="112px"
      >
        {isAdding ? <Spinner color="white" size="sm" /> : "ADD TO CART"}
      </Button>
    </TrackComp>
  );
}
