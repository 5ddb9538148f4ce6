import { t } from "vornix/foundation/texts";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";

/** Stands in a list of restaurants that has some, but none for what the guest wants. */
export const NoneFits = () => (
  <Center px={8} py={4} space={2}>
    <Text textAlign="center">
      {t("text.locationsearch.nonefits", "None of the restaurants here can be chosen.")}
    </Text>
    <Text textAlign="center">
      {t(
        "text.locationsearch.norestaurants.searchforadifferentlocation",
        "Search for a different location",
      )}
    </Text>
  </Center>
);
