import { observer } from "mobx-react-lite";
import type { PlaceFeature } from "vornix/api/services/location-service";
import { getLocationString } from "vornix/foundation/location";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { useDelivery } from "../use-delivery";
import { pickAddress, suggestedPlaces } from "./pick-address";

/** The map service's suggestions, shown below the address field. */
export const SuggestionList = observer(function SuggestionList({
  maxHeight,
}: {
  maxHeight: number;
}) {
  const { deliveryModel: model } = useDelivery();
  const places = suggestedPlaces(model);
  const text = model.locationSearchString;
  const isLoaded = places.length > 0 || model.suggestionsText === text;

  return (
    <Box
      bg="white"
      borderColor="themeSectionSeparator"
      borderWidth={1}
      maxH={`${maxHeight}px`}
      overflow="hidden"
      radiusValue={7}
      shadow={3}
      variant="borderRadiusValue"
    >
      {model.isSearchResultLoading || !isLoaded ? (
        <Center height="64px">
          <Spinner accessibilityLabel="Loading locations lists" color="gray.500" />
        </Center>
      ) : (
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          nestedScrollEnabled
          persistentScrollbar
        >
          {places.map((place, index) => (
            <Suggestion
              index={index}
              key={`${place.place_name} ${String(index)}`}
              onPress={() => pickAddress(model, place)}
              place={place}
            />
          ))}
          {places.length === 0 && text ? (
            <Pressable
              onPress={() => {
                model.suggestionsOpen = false;
              }}
              p={3}
            >
              <Text color="themeGrey">No Result Found</Text>
            </Pressable>
          ) : null}
        </ScrollView>
      )}
    </Box>
  );
});

interface SuggestionProps {
  place: PlaceFeature;
  index: number;
  onPress: () => void;
}

const highlighted = { bg: "background.100" } as const;

const Suggestion = ({ place, index, onPress }: SuggestionProps) => (
  <Pressable
    _focus={highlighted}
    _hover={highlighted}
    _pressed={highlighted}
    accessibilityLabel={getLocationString(place)}
    nativeID={`location-search-input-suggestion-${index}`}
    onPress={onPress}
    px={3}
    py={2}
  >
    <Text color="role.body" fontSize={14} fontWeight={500} noOfLines={1}>
      {place.text}
    </Text>
    <Text color="themeGrey" fontSize={13} lineHeight={18} noOfLines={2}>
      {getLocationString(place)}
    </Text>
  </Pressable>
);
