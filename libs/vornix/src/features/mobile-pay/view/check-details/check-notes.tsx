import { observer } from "mobx-react-lite";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useMobilePay } from "../../use-mobile-pay";

export const NotYourCheck = () => (
  <Text color="role.body" fontSize={16} lineHeight={22} textAlign="center">
    {"Not Your Check?\nPlease reach out to the server"}
  </Text>
);

/** A link that calls the restaurant. */
export const QuestionsAboutCheck = observer(function QuestionsAboutCheck() {
  const { restaurantPhoneNumber, rootStore } = useMobilePay();
  if (!restaurantPhoneNumber) return null;
  return (
    <VStack alignItems="center">
      <Text color="mobilePayNotYourCheckTextColor" fontSize={14} textAlign="center">
        Have questions about your check?
      </Text>
      <Pressable
        alignItems="center"
        flexDirection="row"
        minH="44px"
        onPress={() => void rootStore.platformUtil.openLink(`tel:${restaurantPhoneNumber}`)}
        px={3}
        role="link"
        space={2}
      >
        <BrandIcon
          fill="mobilePayReachOutSubTextColor"
          height={15}
          iconName="reach-out-to-us-phone"
          width={15}
        />
        <Text underline variant="mpReachOutSubText">
          Reach out to us
        </Text>
      </Pressable>
    </VStack>
  );
});
