import { t } from "vornix/foundation/texts";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";

/** Shown if the guest can choose none of the restaurants. */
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
