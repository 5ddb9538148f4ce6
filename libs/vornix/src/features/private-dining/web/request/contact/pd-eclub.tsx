import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { NewsChoice } from "vornix/features/reservations/view/guest/news-choice";
import { VStack } from "vornix/ui/elements/stack";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { usePrivateDining } from "../../use-private-dining";
import { SwitchLine } from "../fields/switch-line";

/** The questions about first visits, and the choice of newsletters. */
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
      <NewsChoice
        form={model}
        hasChoice={!model.hideSecondarySignupSources}
        isFoldable
        sisters="brands"
      />
    </VStack>
  );
});
