import { observer } from "mobx-react-lite";
import type { Amenity as AmenityRecord } from "vornix/api/types/restaurant-types";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { PlatformImage } from "vornix/widgets/media/platform-image";
import { usePageModel } from "../use-page-model";

export const Amenities = observer(function Amenities() {
  const { restaurantAmenities } = usePageModel();
  if (!restaurantAmenities.length) return null;
  return (
    <Box _web={{ bg: "transparent" }} bg="role.page" px={4} py={6}>
      <Text aria-level={2} role="heading" variant="restaurantDetails_Amenities_TitleText">
        {t("text.restdetails.amenities.title", "Amenities")}
      </Text>
      <Box role="list" space={5}>
        {restaurantAmenities.map((amenity, index) => (
          <Amenity key={`${amenity.title}${String(index)}`} {...amenity} />
        ))}
      </Box>
    </Box>
  );
});

/**
 * Returns absolute URLs unchanged. Other paths are relative to the address in the brand's texts.
 */
const pictureAddress = (path: string) =>
  /^https?:/.test(path) ? path : t("text.restdetails.amenities.domain.url", "") + path;

const Amenity = ({ title, description, imageUrl, newAmenity }: AmenityRecord) => (
  <HStack role="listitem" space={4}>
    {imageUrl ? (
      <PlatformImage alt="" imageUri={pictureAddress(imageUrl)} style={{ height: 42, width: 42 }} />
    ) : null}
    <Box flex={1}>
      <HStack space={2}>
        <Text variant="restaurantDetails_Amenities_Title">{title}</Text>
        {newAmenity && (
          <Box alignSelf="flex-start" bg="role.dark" px={1.5} py={0.5}>
            <Text color="white" fontSize={10} fontWeight={500} lineHeight="12px">
              NEW
            </Text>
          </Box>
        )}
      </HStack>
      {description ? (
        <Text variant="restaurantDetails_Amenities_Description">{description}</Text>
      ) : null}
    </Box>
  </HStack>
);
