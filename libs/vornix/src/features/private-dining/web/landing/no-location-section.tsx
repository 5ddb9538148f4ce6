import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { invisible } from "vornix/widgets/layout/invisible";
import { usePrivateDining } from "../use-private-dining";

const title = "Private Dining Information";

/** Asks the guest to choose a restaurant with private rooms. */
export const NoLocationSection = observer(function NoLocationSection() {
  const { privateDiningModel: model } = usePrivateDining();
  const choose = () => {
    model.isChangeLocationModalOpen = true;
  };
  return (
    <NoLocationText
      choose={choose}
      isUnchosen={model.isPDEnabledForSelectedRestaurant}
      name={model.selectedRestDetails?.restaurantName}
    />
  );
});

interface NoLocationTextProps {
  isUnchosen: boolean;
  name?: string;
  /**
   * Opens the choice of a restaurant. Without this callback, the button is invisible but keeps its
   * space.
   */
  choose?: () => void;
}

export function NoLocationText({ isUnchosen, name, choose }: NoLocationTextProps) {
  return (
    <VStack
      alignItems="center"
      bg="pdLandingNoLocationContainer"
      flex={1}
      justifyContent="center"
      px={5}
      py={12}
      space={6}
    >
      <Text aria-level={1} role="heading" variant="pd_landing_home_activeText">
        {isUnchosen
          ? t("text.private_dining.noLocationSelected_title", title)
          : t("text.private_dining.pdNotAvailable_title", title)}
      </Text>
      <Text
        maxWidth="720px"
        style={{ whiteSpace: "normal" } as object}
        variant="pd_landing_home_subText"
      >
        {isUnchosen
          ? t(
              "text.private_dining.noLocationSelected_message",
              "We are unable to detect your location. Please click the Select A Location button to choose a restaurant location.",
            )
          : t(
              "text.private_dining.pdNotAvailable_message",
              `Currently Private Dining is not available at ${name}. Please click the Select A
          Location button to choose a restaurant location.`,
              [name],
            )}
      </Text>
      <Pressable
        onPress={choose}
        style={choose ? undefined : invisible}
        variant="pd_landing_noLocation_selectCTA"
      >
        <Text color="white" fontSize="md" textTransform="uppercase">
          {t(
            "text.private_dining.noLocationSelected_selcet_location_cta_title",
            "Select A Location",
          )}
        </Text>
      </Pressable>
    </VStack>
  );
}
