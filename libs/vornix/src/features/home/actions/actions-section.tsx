import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { ErrConfirmationModal } from "./err-confirmation-modal";
import { homeButton, homeCaption } from "./home-button";
import { joinFromHome, type Refusal } from "./join-from-home";
import { takesReservations, visitOffer } from "./offer";
import { OrderOnlineCta } from "./order-online-cta";
import { ReserveNowButton } from "./reserve-now-button";

/** What a guest can do from here who has nothing running. */
export const ActionsSection = observer(function ActionsSection() {
  const { common, menuList, reservation } = useStore();
  const { appAttributes } = common;
  const leadsToTables =
    takesReservations(appAttributes) &&
    reservation?.reservationModel.showReservationsAsPrimaryButton;
  const offer = visitOffer(appAttributes, menuList?.orderSettingsModel.currentRestaurant);
  return (
    <Box space={3} variant="HomeScreenCTAflex">
      {leadsToTables && <ReserveNowButton />}
      <OrderOnlineCta />
      {offer === "waitlist" && <JoinWaitlistButton />}
      {offer === "reservation" && !leadsToTables && <ReserveNowButton />}
    </Box>
  );
});

function JoinWaitlistButton() {
  const root = useStore();
  const [refusal, setRefusal] = useState<Refusal | null>(null);
  const [isRefused, setIsRefused] = useState(false);
  function join() {
    const found = joinFromHome(root);
    if (!found) return;
    setRefusal(found);
    setIsRefused(true);
  }
  return (
    <>
      <TrackComp dataLinkInfo="Homescreen|join waitlist">
        <Button
          {...homeButton}
          _pressed={{ opacity: 0.8 }}
          _text={{ ...homeCaption, color: "homescreenWaitlistButtonTextColor" }}
          accessibilityLabel={t(
            "accessibility.button.homescreen_join_waitlist_button",
            "join_waitlist",
          )}
          bg="bodyBg"
          borderColor="homescreenWaitlistButtonBorderColor"
          onPress={join}
          variant="HomeScreenCTAjwl"
        >
          JOIN WAITLIST
        </Button>
      </TrackComp>
      {refusal && (
        <ErrConfirmationModal {...refusal} isOpen={isRefused} onClose={() => setIsRefused(false)} />
      )}
    </>
  );
}
