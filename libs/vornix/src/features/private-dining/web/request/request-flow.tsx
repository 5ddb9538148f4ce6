/*
 * Composes the request page from the form, the footer and the modal for choosing a restaurant.
 * Without a restaurant number, that modal opens as the page mounts. On narrow screens, the list
 * from the page's shell stays in view while the guest is choosing. Two hooks follow the form's
 * steps for as long as the page is mounted.
 */
import { observer } from "mobx-react-lite";
import { useLayoutEffect, useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { usePreventiOSSafariBounce } from "vornix/widgets/hooks/page-scroll";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { ChoiceShell } from "../location/choice-shell";
import { PDLocationsModal } from "../location/pd-locations-modal";
import { PageBackground } from "../page-background";
import { usePrivateDining } from "../use-private-dining";
import { PrivacyText } from "./footer/privacy-text";
import { PrivateDiningFooter } from "./footer/private-dining-footer";
import { FormContainer } from "./form-container";
import { useStepAddress } from "./use-step-address";
import { useStepAnalytics } from "./use-step-analytics";

/** The page with the form of a private dining request. */
export const RequestFlow = observer(function RequestFlow() {
  const { privateDiningModel: model, restaurantNumber } = usePrivateDining();
  const isNarrow = useIsNarrow();
  // True for the first render only. The model's flag is set after that render, so without this the
  // shell's list would be missing from it.
  const [isBeginning, setIsBeginning] = useState(true);
  useLayoutEffect(() => {
    // Runs before the browser paints, and again when the number changes, so choosing a restaurant
    // also closes the modal.
    model.isChangeLocationModalOpen = !restaurantNumber;
    setIsBeginning(false);
  }, [model, restaurantNumber]);
  usePreventiOSSafariBounce(false);
  useStepAddress();
  useStepAnalytics();
  // Once the page has begun, the flag decides alone: closing the modal without a restaurant
  // removes the list too.
  const isChoosing = !restaurantNumber && (isBeginning || model.isChangeLocationModalOpen);
  return (
    <>
      <VStack bg={isNarrow ? "pdMobilePageBg" : "makeRequestPageBg"} flex={1}>
        <PageBackground />
        <Box flex={1} pb={{ base: 0, md: 10 }}>
          <FormContainer />
          {isNarrow ? (
            <Box p={5}>
              <PrivacyText />
            </Box>
          ) : null}
        </Box>
        <PrivateDiningFooter />
        <PDLocationsModal />
      </VStack>
      {/* Keeps the restaurants of the page's shell visible until the modal covers them. */}
      {isNarrow && isChoosing ? (
        <ChoiceShell restaurants={model.isLocationsListLoading ? undefined : model.locationsList} />
      ) : null}
    </>
  );
});
