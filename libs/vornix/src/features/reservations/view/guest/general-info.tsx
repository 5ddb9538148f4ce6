import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Checkbox, type CheckboxProps } from "vornix/ui/form/checkbox";
import { Switch } from "vornix/ui/form/switch";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { SpecialOffersChoice } from "vornix/widgets/inputs/special-offers-choice";
import { useReservation } from "../../use-reservation";
import { JoinEclub } from "./join-eclub";
import { useHasQuestions } from "./use-has-questions";

/** Whether the guest is new, and which news they want by e-mail. */
export const GeneralInfo = observer(function GeneralInfo() {
  const { reservationModel: model } = useReservation();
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
      <SpecialOffersChoice
        isChecked={model.eclubOption}
        isDisabled={model.disableReservation}
        onChange={(isWanted) => {
          model.eclubOption = isWanted;
          if (isWanted) return;
          model.secondarySub = false;
          model.secondarySubscriptions = [];
        }}
      />
      {model.eclubOption ? <SisterBrands /> : null}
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
    <Text flexShrink={1} variant="topUnitPaddingText">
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

/** Brands whose guests choose among the clubs. The others take all of them or none. */
const brandsWithChoice = ["PQ", "DZ", "FW", "NQ", "MQ", "A38", "JX"];

/** The news of the group's other brands. The box stands for all their clubs. */
const SisterBrands = observer(function SisterBrands() {
  const { reservationModel: model, appAttributes } = useReservation();
  const clubs = model.secondarySignupSources.filter(({ clubName }) => clubName);
  const hasChoice = brandsWithChoice.includes(appAttributes?.concept?.conceptCode ?? "");
  function choose(chosen: string[]) {
    model.secondarySubscriptions = chosen;
    model.secondarySub = chosen.length === clubs.length;
  }
  const text = t(
    "text.reserve_table.checkbox.receive_updates",
    "Click here to receive the latest news from our affiliated concepts.",
  );
  if (!text || !clubs.length) return null;
  const box: CheckboxProps = {
    isChecked: model.secondarySub,
    isDisabled: model.disableReservation,
    onChange: (isWanted) => choose(isWanted ? clubs.map(({ clubName }) => clubName) : []),
  };
  return (
    <>
      <Checkbox
        _text={{ color: "role.body", fontSize: 14, fontWeight: 300, lineHeight: 20 }}
        alignItems="flex-start"
        {...box}
      >
        {text}
      </Checkbox>
      {hasChoice ? (
        <JoinEclub
          disableReservation={model.disableReservation}
          secondarySignupSources={clubs}
          setSubscriptions={choose}
          subscriptions={model.secondarySubscriptions}
        />
      ) : null}
    </>
  );
});
