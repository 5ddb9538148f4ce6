import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Center } from "vornix/ui/elements/center";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useIsBrief } from "../use-is-brief";

interface NoRestaurantsProps {
  /** The searched place. */
  locationLabel?: string;
  /** The number of restaurants found. */
  restLength?: number;
}

/** Shown instead of an empty list. */
export const NoRestaurants = observer(function NoRestaurants(props: NoRestaurantsProps) {
  const { locationLabel, restLength = -1 } = props;
  const { locationSearchString } = useMenuList().orderSettingsModel;
  const [searchText] = useState(locationSearchString);
  if (useIsBrief()) return <NoneToChoose place={restLength < 0 ? "" : locationLabel} />;
  return (
    <Center px={8} py={10} space={4}>
      <BrandIcon
        alt=""
        height={50}
        iconName={locationLabel ? "no-location" : "search-location"}
        width={50}
      />
      {locationLabel && searchText ? <NothingFound place={searchText} /> : <SearchFirst />}
    </Center>
  );
});

const NoneToChoose = ({ place }: { place?: string }) => (
  <Center px={8} py={10} space={4}>
    <BrandIcon alt="" height={50} iconName="no-location" width={50} />
    {place ? <Text textAlign="center">{`There are no restaurants near "${place}"`}</Text> : null}
    <Text textAlign="center">{t("text.location_details_text", "Search for a location")}</Text>
  </Center>
);

const NothingFound = ({ place }: { place: string }) => (
  <>
    <Text textAlign="center">
      {t("text.locationsearch.norestaurantsfound", ` There are no restaurants near ${place}`, [
        place,
      ])}
    </Text>
    <Text textAlign="center">
      {t(
        "text.locationsearch.norestaurants.searchforadifferentlocation",
        "Search for a different location",
      )}
    </Text>
  </>
);

const SearchFirst = observer(function SearchFirst() {
  const { user } = useStore();
  return (
    <>
      <Text color="themeGrey" textAlign="center">
        {t(
          "text.locationsearch.norestaurants.searchforalocation",
          "Search for a location to view menu & pricing for that area.",
        )}
      </Text>
      {!user.foregroundLocationPermissionGranted && (
        <>
          <HStack alignItems="center" space={3}>
            <Divider width="40px" />
            <Text color="themeGrey">
              {t("text.locationsearch.norestaurants.enablelocation.prefix", "or").trim()}
            </Text>
            <Divider width="40px" />
          </HStack>
          <Text color="themeGrey" textAlign="center">
            {t(
              "text.locationsearch.norestaurants.enablelocation",
              "Enable location access to find locations near you.",
            )}
          </Text>
        </>
      )}
    </>
  );
});
