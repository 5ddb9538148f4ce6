import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import ApiServices from "vornix/api/api-services";
import { useStore } from "vornix/core/use-store";
import { trackOrder } from "vornix/features/orders/tracking/tracking-page";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { useCurbside } from "../use-check-in";
import { PromoCTA } from "./promo-cta";
import { ThankYouCheckIn } from "./thank-you-check-in";
import { TrackYourOrderBanner } from "./track-your-order-banner";

/** The part of the text keys that depends on the order's status. */
const situations: Record<string, string | undefined> = {
  JUST_CHECKED_IN: "default",
  CHECKED_IN: "checked_in",
  CHECK_CLOSED: "checked_closed",
  CLOSED: "checked_closed",
  CHECK_CANCELLED: "checked_cancelled",
  CANCEL: "checked_cancelled",
};

interface ConfirmationProps {
  onTrackOrder: (token?: string) => void;
}

/** Shown after the check-in, and once the order is picked up or cancelled. */
export const Confirmation = observer(function Confirmation({ onTrackOrder }: ConfirmationProps) {
  const { platformUtil } = useStore();
  const isApp = useIsPhoneApp();
  const curbside = useCurbside();
  const { curbsideModel: model } = curbside;
  const { isEclubAvailable, isSurveyAvailable, isPromoRichTextAvailable, tokenId } = model;
  useEffect(() => {
    curbside.dispatchCurbsideCheckinSuccessEvent();
  }, [curbside]);

  const situation = `text.curbside_${situations[model.orderStatus ?? ""]}`;
  const joinClub = `${ApiServices.Config.publicLinks.JoinEClub}${isApp ? "?eclubsource=app" : ""}`;
  const openPage = (path = "") =>
    platformUtil.redirectToURL(ApiServices.Config.getDefaultAPIPrefix() + path);
  return (
    <VStack flex={1} justifyContent="space-between" pb={6} space={6}>
      <VStack space={6}>
        <ThankYouCheckIn message={t(`${situation}_message`)} title={t(`${situation}_title`)} />
        {model.isOrderTrackingEnabled && (
          <TrackYourOrderBanner
            onPress={() => trackOrder(platformUtil, tokenId, () => onTrackOrder(tokenId))}
          />
        )}
        {isEclubAvailable && (
          <PromoCTA
            ctaText="Join eClub"
            iconName="percentage-sign-icon"
            onPress={() => openPage(joinClub)}
            text={t("text.curbside_eclub")}
          />
        )}
        {isEclubAvailable && (isSurveyAvailable || isPromoRichTextAvailable) && (
          <Divider alignSelf="center" bg="themeSectionSeparator" width="90%" />
        )}
        {isSurveyAvailable && (
          <PromoCTA
            ctaText="Start the Survey"
            iconName="survey-icon"
            onPress={() => openPage(model.curbsideSurveyUrl)}
            text={t("text.curbside_survey")}
          />
        )}
        {isSurveyAvailable && isPromoRichTextAvailable && <Divider bg="themeSectionSeparator" />}
        {isPromoRichTextAvailable && (
          <HtmlComp baseStyle={{ px: 4 }} innerHtml={t("text.curbside_promo")} />
        )}
      </VStack>
      <Button
        _text={{ textTransform: "uppercase" }}
        mx={4}
        onPress={() => platformUtil.navigateToRoute("/home")}
      >
        Go To Home
      </Button>
    </VStack>
  );
});
