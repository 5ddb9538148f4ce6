import { observer } from "mobx-react-lite";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import { usePageModel } from "../../page/use-page-model";

/** The link to the site's home page. */
export const ExploreLink = observer(function ExploreLink() {
  if (!usePageModel().showExploreRestDetailsCTA) return null;
  return (
    <LinkComp dataLinkInfo="Explore the restaurant cta" href="/home">
      <HStack alignItems="center" minHeight="44px" space={2}>
        <Text fontWeight={400} mx={0} variant="restaurantDetails_RestInfo_PhoneNumberText">
          Explore the restaurant
        </Text>
        <BrandIcon alt="" height={12} iconName="right-arrow" width={12} />
      </HStack>
    </LinkComp>
  );
});
