import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import {
  PreferredLocationDropdown,
  type PreferredLocationDropdownProps,
} from "./preferred-location-dropdown";
import { PreferredLocationList, type PreferredLocationListProps } from "./preferred-location-list";

export interface PreferredLocationNonMapProps
  extends PreferredLocationDropdownProps,
    PreferredLocationListProps {}

const Header = observer(function Header() {
  const isNarrow = useIsNarrow();
  if (!isNarrow) {
    return (
      <Center bg="reservationLocationModalDeskHeaderBg" height={{ md: "77px" }} width="100%">
        <BrandIcon
          alt=""
          fill="reservationLocationModalLogo"
          height={53}
          iconName="brand-logo"
          width={138}
        />
      </Center>
    );
  }
  return (
    <Center bg="reservationLocationModalMobHeaderBg" height="72px" width="100%">
      <Text role="heading" variant="reservationLocationModalHeaderText">
        {t("reservation_text_find.restaurant", "Find a Restaurant")}
      </Text>
    </Center>
  );
});

/** The picker's list of restaurants by state. */
export function PreferredLocationNonMap(props: PreferredLocationNonMapProps) {
  return (
    <Box flex={1}>
      <Header />
      <PreferredLocationDropdown {...props} />
      {props.isLocationsListLoading ? (
        <Center flex={1}>
          <Spinner accessibilityLabel="Loading locations lists" color="gray.500" size="lg" />
        </Center>
      ) : (
        <PreferredLocationList {...props} />
      )}
    </Box>
  );
}
