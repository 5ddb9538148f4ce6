import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { Keyboard, type ScrollView as NativeScrollView } from "react-native";
import { useStore } from "vornix/core/use-store";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { useIsMounted } from "vornix/widgets/hooks/use-is-mounted";
import { FormScrollView } from "vornix/widgets/scrollers/form-scroll-view";
import { TryAgain } from "vornix/widgets/small/try-again";
import { useWaitlist } from "../../use-waitlist";
import { WineWhileYouWait } from "../details/wine-while-you-wait";
import { EstimatedWaitTime } from "../form/estimated-wait-time";
import { FormComponent } from "../form/form-component";
import { ChangeLocation, MapComponent } from "../form/map-component";
import { NumberOfGuests } from "../form/number-of-guests";
import { WaitTimeInfo } from "../form/wait-time-info";
import { Footer } from "./footer";
import { FormSkeleton } from "./join-waitlist-skeleton";
import { LocationPrompt } from "./location-prompt";
import { useGuest } from "./use-guest";
import { useWaitTimes } from "./use-wait-times";

interface JoinWaitlistPageProps {
  goBack: () => void;
  /**
   * Called to replace this page with the guest's entry. `isNew` is true if the guest has just
   * pressed JOIN WAITLIST.
   */
  showEntry: (isNew: boolean) => void;
}

/** The app's page for joining the waitlist of the chosen restaurant. */
export const JoinWaitlistPage = observer(function JoinWaitlistPage(props: JoinWaitlistPageProps) {
  const { goBack, showEntry } = props;
  const waitlist = useWaitlist();
  const { joinWaitlistModel: model, shouldDisableJoinWL } = waitlist;
  const { isKnown, isLoading, load } = useWaitTimes();
  const scroller = useRef<NativeScrollView>(null);
  const join = useJoin(showEntry);
  useGuest(showEntry);

  const hasTried = model.joinWaitListFormSubmitCount > 0;
  function submit() {
    if (model.isValid) return join();
    model.setJoinWaitlistFormSubmitCount(model.joinWaitListFormSubmitCount + 1);
    scroller.current?.scrollTo({ y: model.scrollJoinWaitlistFormElement, animated: true });
  }
  return (
    <Box bg="joinWaitlistBackgroundColor" flex={1}>
      <LocationPrompt goBack={goBack} />
      {isKnown || isLoading ? (
        <FormScrollView
          bounces={false}
          contentContainerStyle={spaced}
          footer={
            <Footer
              isBusy={model.isCTALoading}
              isDisabled={!isKnown || shouldDisableJoinWL || (hasTried && model.isJWFormNotValid)}
              onCancel={goBack}
              onJoin={submit}
            />
          }
          onScrollEndDrag={() => Keyboard.dismiss()}
          ref={scroller}
        >
          {isKnown ? <Form /> : <FormSkeleton />}
        </FormScrollView>
      ) : (
        <TryAgain
          onTryAgain={load}
          text="Choose a restaurant that has a waitlist, or try once more."
          title="We can't show the waitlist"
        >
          <Center>
            <ChangeLocation />
          </Center>
        </TryAgain>
      )}
    </Box>
  );
});

const spaced = { gap: 24, paddingVertical: 16 } as const;

const Form = observer(function Form() {
  const { joinWaitlistModel: model, shouldDisableJoinWL } = useWaitlist();
  const { webAheadConfig } = useStore().common.appAttributes ?? {};
  return (
    <>
      {model.showWWYWBanner ? (
        <Box mt={-4}>
          <WineWhileYouWait
            webAheadPromoMessage={
              model.webAheadPromoMessage || webAheadConfig?.webAheadPromoMessage
            }
          />
        </Box>
      ) : null}
      <MapComponent />
      <NumberOfGuests />
      <EstimatedWaitTime />
      <WaitTimeInfo />
      <FormComponent isFormDisabled={shouldDisableJoinWL} />
    </>
  );
});

function useJoin(showEntry: JoinWaitlistPageProps["showEntry"]) {
  const { menuList } = useStore();
  const waitlist = useWaitlist();
  const isMounted = useIsMounted();
  return async () => {
    const { joinWaitlistModel: model } = waitlist;
    const [refusal] = await handle(waitlist.createWaitlist());
    // The store has already shown the error.
    if (refusal) return;
    const { restaurantNumber } = model.restaurantDetail ?? {};
    if (restaurantNumber) {
      await ignoreFailure(menuList?.saveWaitlistRestaurantToMyLocations(restaurantNumber));
    }
    if (isMounted.current) showEntry(true);
  };
}
