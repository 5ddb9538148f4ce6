import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { showDish } from "vornix/features/menu/show-dish";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BreadPicture } from "./bread-picture";
import type { UpsellPlace } from "./upsell-place";
import { useBreadReport } from "./use-bread-report";
import { useBreadSticks } from "./use-bread-sticks";

interface BreadSticksUpsellBannerProps extends UpsellPlace {
  productType: string;
}

/** Offers to add bread to an order that has none. */
export function BreadSticksUpsellBanner(props: BreadSticksUpsellBannerProps) {
  const { productType, showUpsellLink, ...place } = props;
  if (!showUpsellLink || !productType) return null;
  const note = t("text.breadCountUpsellSubtext", `Currently no ${productType} with order.`);
  return (
    <HStack alignItems="center" bg="mobileOrderDetailsBanner" minHeight="56px" px={4} space={3}>
      <BreadPicture />
      <Box flex={1} py={1}>
        {note ? <Text color="role.text">{note}</Text> : null}
        <BreadSticksUpsellLink
          linkText={t("text.breadCountUpsellTextForZeroCount", `Want to add ${productType}?`)}
          {...place}
        />
      </Box>
    </HStack>
  );
}

interface BreadSticksUpsellLinkProps extends Omit<UpsellPlace, "showUpsellLink"> {
  linkText: string;
}

/** A link to the bread on the menu. Hidden if the settings have no address for it. */
export const BreadSticksUpsellLink = observer(function BreadSticksUpsellLink(
  props: BreadSticksUpsellLinkProps,
) {
  const { linkText, pageName, onClose } = props;
  const { sessionDetails } = useStore().user;
  const report = useBreadReport(pageName);
  const isPickup = sessionDetails?.orderContext?.orderTypeValue === ORDER_TYPES.TOGO_PICKUP;
  const { breadSticksTogoLink, breadSticksCateringLink } = useBreadSticks();
  const address = isPickup ? breadSticksTogoLink : breadSticksCateringLink;
  if (!address) return null;
  return (
    <BreadSticksItemNavigation
      breadSticksURL={address}
      dispatchAnalytics={() => report("BreadStickUpsellLink", linkText)}
      linkText={linkText}
      onClose={onClose}
    />
  );
});

interface BreadSticksItemNavigationProps {
  linkText: string;
  breadSticksURL: string;
  dispatchAnalytics: () => void;
  onClose?: () => void;
}

export function BreadSticksItemNavigation(props: BreadSticksItemNavigationProps) {
  const { linkText, breadSticksURL, dispatchAnalytics, onClose } = props;
  const { platformUtil, user } = useStore();
  const open = () => {
    onClose?.();
    dispatchAnalytics();
    const slug = /\/([^/]+\/prod\d+)/.exec(breadSticksURL)?.[1];
    if (!slug) return;
    user.isOrderSummaryOpen = false;
    showDish(platformUtil, slug);
  };
  return (
    <Pressable accessibilityRole="link" alignSelf="flex-start" hitSlop={12} onPress={open} py={1}>
      <Text color="secondary.300" textTransform="capitalize" underline>
        {linkText}
      </Text>
    </Pressable>
  );
}
