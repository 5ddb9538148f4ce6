import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

/** Centres the text on web pages. */
export const centredText = { mt: 0, pl: 0, textAlign: "center" } as const;

interface SavedCardsHeaderProps {
  title: string;
  variant: VariantName;
  addNew?: {
    text: string;
    /** Read by screen readers, because two buttons of the page have the same text. */
    label: string;
    onPress: () => void;
    isDisabled?: boolean;
    dataLinkInfo?: string;
  };
}

/** The title of a row of saved cards. */
export const SavedCardsHeader = ({ title, variant, addNew }: SavedCardsHeaderProps) => (
  <HStack alignItems="center" justifyContent="space-between" minH="44px">
    <Text aria-level={2} role="heading" variant={variant}>
      {title}
    </Text>
    {addNew && (
      <TrackComp dataLinkInfo={addNew.dataLinkInfo}>
        <Pressable
          _disabled={{ opacity: 0.5 }}
          _pressed={{ opacity: 0.6 }}
          accessibilityLabel={addNew.label}
          accessibilityRole="button"
          hitSlop={8}
          isDisabled={addNew.isDisabled}
          justifyContent="center"
          minH="44px"
          onPress={addNew.onPress}
        >
          <Text color="role.action" variant="myAccount_paymentOptions_giftCards_addNew">
            {addNew.text}
          </Text>
        </Pressable>
      </TrackComp>
    )}
  </HStack>
);
