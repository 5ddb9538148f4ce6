import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { isSwitchedOn } from "vornix/foundation/switches";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { describe } from "../../search/card/describe-restaurant";
import { offersOf } from "../../search/card/offers";
import { PageLink } from "../../search/card/page-link";
import { RestaurantAddress, RestaurantName } from "../../search/card/place-texts";
import { addressLine } from "../../search/card/restaurant-address";

interface CardShellProps {
  attributes?: Partial<AppAttributes> | null;
  restaurant: ListedRestaurant;
}

/** The shell of a restaurant's card in the list by state. */
export function CardShell({ attributes, restaurant }: CardShellProps) {
  const { push } = useRouter();
  const card = describe(restaurant);
  const { enableLocationDetail: hasPage = true, pagePath: path = "" } = card;
  const offers = offersOf(
    { ...card, doesSiteSupportsWaitlist: attributes?.isWebaheadEnabled },
    {
      isBrief: false,
      isByState: true,
      isReservable: isSwitchedOn(attributes?.configs?.reservationEnabled),
    },
  );
  const lines = Math.ceil(offers.length / 2);
  const link = {
    alignSelf: "flex-start",
    disabled: !hasPage,
    onPress: () => push(path),
    path: hasPage ? path : undefined,
  } as const;
  return (
    <Box px={5}>
      <Box borderBottomWidth={1} borderColor="locationListItemBorder" py={4}>
        <PageLink {...link} role="link">
          <RestaurantName hasPage={hasPage}>{card.name}</RestaurantName>
        </PageLink>
        <PageLink {...link} mt={1}>
          <RestaurantAddress>{addressLine(restaurant)}</RestaurantAddress>
        </PageLink>
        <Text fontSize={12} mt={2}>
          {"\u00a0"}
        </Text>
        {lines > 0 && <Box height={`${lines * 52 - 8}px`} mt={3} />}
      </Box>
    </Box>
  );
}
