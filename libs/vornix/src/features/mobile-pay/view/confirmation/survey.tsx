import { observer } from "mobx-react-lite";
import { externalLinkProps } from "vornix/features/waitlist/view/directions";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useMobilePay } from "../../use-mobile-pay";
import { surveyLink } from "./survey-link";

export const Survey = observer(function Survey() {
  const store = useMobilePay();
  const link = surveyLink(store);
  if (!link) return null;
  return (
    <VStack bg="mobilePayConfirmationScreenBlockBG" px={4} py={6} space={2}>
      <Text role="heading" variant="checkSummaryTitle">
        Your Opinion Matters
      </Text>
      <Text color="role.body" fontSize={14} lineHeight={20}>
        Let us know how did we do by filling out a short survey.
      </Text>
      <Pressable
        alignItems="center"
        alignSelf="flex-start"
        flexDirection="row"
        minH="44px"
        space={2}
        {...externalLinkProps(store.rootStore.platformUtil, link)}
      >
        <Text variant="checkSummarySurveyText">Start the Survey</Text>
        <BrandIcon
          fill="secondary.300"
          height={18}
          iconName="arrow-left-coloured"
          style={{ transform: [{ rotate: "180deg" }] }}
          width={18}
        />
      </Pressable>
    </VStack>
  );
});
