import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { JoinEclub } from "vornix/features/reservations/view/guest/join-eclub";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Checkbox } from "vornix/ui/form/checkbox";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { SpecialOffersChoice } from "vornix/widgets/inputs/special-offers-choice";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { usePrivateDining } from "../../use-private-dining";
import { SwitchLine } from "../fields/switch-line";

/** Whether the guest is new, and which news they want by e-mail. */
export const PDEclub = observer(function PDEclub() {
  const { common } = useStore();
  const { privateDiningModel: model } = usePrivateDining();
  const brand = useBrandName();
  return (
    <VStack space={4}>
      {common.appAttributes?.enableReservationQuestions ? (
        <VStack>
          <SwitchLine
            isOn={model.isFirstTime}
            onChange={(isFirst) => {
              model.isFirstTime = isFirst;
            }}
            text={`Is this your first time at ${brand}?`}
          />
          <SwitchLine
            isOn={model.isFirstTimeAtLocation}
            onChange={(isFirst) => {
              model.isFirstTimeAtLocation = isFirst;
            }}
            text="Is this your first time at this location?"
          />
        </VStack>
      ) : null}
      <SpecialOffersChoice
        isChecked={model.eclubOption}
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

/** The news of the group's other brands. The box stands for all their clubs. */
const SisterBrands = observer(function SisterBrands() {
  const { privateDiningModel: model } = usePrivateDining();
  const [isListShown, setIsListShown] = useState(true);
  const clubs = model.secondarySignupSources.filter(({ clubName }) => clubName);
  const text = t(
    "text.reserve_table.checkbox.receive_updates",
    "Click here to receive the latest news from our affiliated brands.",
  );
  function choose(chosen: string[]) {
    model.secondarySubscriptions = chosen;
    model.secondarySub = chosen.length === clubs.length;
  }
  if (!text || !clubs.length) return null;
  return (
    <>
      <HStack alignItems="center" justifyContent="space-between" space={3}>
        <Checkbox
          _text={{ color: "role.body", fontSize: 14, fontWeight: 300, lineHeight: 20 }}
          alignItems="flex-start"
          flexShrink={1}
          isChecked={model.secondarySub}
          onChange={(isWanted) => choose(isWanted ? clubs.map(({ clubName }) => clubName) : [])}
        >
          {text}
        </Checkbox>
        {model.hideSecondarySignupSources ? null : (
          <Pressable
            accessibilityLabel="Affiliated brands"
            alignItems="center"
            aria-expanded={isListShown}
            boxSize="44px"
            justifyContent="center"
            onPress={() => setIsListShown(!isListShown)}
          >
            <ArrowIcon direction={isListShown ? "up" : "down"} height={16} width={8} />
          </Pressable>
        )}
      </HStack>
      {isListShown && !model.hideSecondarySignupSources ? (
        <JoinEclub
          secondarySignupSources={clubs}
          setSubscriptions={choose}
          subscriptions={model.secondarySubscriptions}
        />
      ) : null}
    </>
  );
});
