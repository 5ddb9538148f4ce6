import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Switch } from "vornix/ui/form/switch";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { useReservation } from "../../use-reservation";
import { NewsChoice } from "./news-choice";
import { useHasQuestions } from "./use-has-questions";

/** In these brands, guests can join some of the sister brands' clubs, not only all or none. */
const brandsWithChoice = ["PQ", "DZ", "FW", "NQ", "MQ", "A38", "JX"];

/** The questions about a first visit, and the choice of newsletters. */
export const GeneralInfo = observer(function GeneralInfo() {
  const { appAttributes, reservationModel: model } = useReservation();
  const brand = useBrandName();
  return (
    <VStack space={4}>
      {useHasQuestions() ? (
        <>
          <Question
            isYes={model.isFirstTime}
            onAnswer={(isFirst) => {
              model.isFirstTime = isFirst;
            }}
            text={t("reservation_text_is.first.time.brand", `Is this your first time at ${brand}?`)}
          />
          <Question
            isYes={model.isFirstTimeAtLocation}
            onAnswer={(isFirst) => {
              model.isFirstTimeAtLocation = isFirst;
            }}
            text={t(
              "reservation_text_is.first.time.location",
              "Is this your first time at this location?",
            )}
          />
        </>
      ) : null}
      <NewsChoice
        form={model}
        hasChoice={brandsWithChoice.includes(appAttributes?.concept?.conceptCode ?? "")}
        isDisabled={model.disableReservation}
        sisters="concepts"
      />
    </VStack>
  );
});

interface QuestionProps {
  text: string;
  isYes?: boolean;
  onAnswer: (isYes: boolean) => void;
}

const Question = ({ text, isYes = false, onAnswer }: QuestionProps) => (
  <HStack alignItems="center" justifyContent="space-between" space={3}>
    <Text aria-hidden flexShrink={1} variant="topUnitPaddingText">
      {text}
    </Text>
    <Switch
      accessibilityLabel={text}
      isChecked={isYes}
      onChange={onAnswer}
      onTrackColor="reservationsSpecialRequestSwitch"
      size="sm"
    />
  </HStack>
);
