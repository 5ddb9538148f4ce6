import { observer } from "mobx-react-lite";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { usePrivateDining } from "../../use-private-dining";

/** The phone number of the event's restaurant. A press calls it. */
export const PhoneLink = observer(function PhoneLink({ variant }: { variant: VariantName }) {
  const { formattedRestaurantNumber: phone } = usePrivateDining().privateDiningModel;
  if (!phone) return null;
  return (
    <Pressable alignSelf="flex-start" href={`tel:${phone}`} {...extraTouchArea(12)}>
      <Text variant={variant}>{phone}</Text>
    </Pressable>
  );
});
