import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import ApiServices from "vornix/api/api-services";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { DesignToken } from "vornix/widgets/kv/design-token";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVReCaptcha, type KVReCaptchaHandle } from "vornix/widgets/kv/kv-re-captcha";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { StyledHtml } from "vornix/widgets/kv/styled-html";
import { LookUpFields } from "./look-up-fields";
import { ReceiptHead } from "./receipt-head";
import { useReceiptPortal } from "./use-receipt-portal";

const disclaimer =
  'Some receipts may be unavailable for lookup. If you are unable to find your receipt please <a href="/help/contact-us" target="_blank" style="color: #8F278A">contact us</a>.';

/** The page for looking up a receipt. */
export const ReceiptPortal = observer(function ReceiptPortal() {
  const store = useReceiptPortal();
  const { appMessages, network } = store.rootStore;
  const [isChallenged, setChallenged] = useState(false);
  const challenge = useRef<KVReCaptchaHandle>(null);

  /** Closes and resets the captcha, because each look-up needs a new token. */
  function endChallenge() {
    setChallenged(false);
    challenge.current?.reset();
  }
  function fail(text?: string) {
    endChallenge();
    appMessages.showError("Error", text || "Something went wrong, try again later");
  }
  function lookUp(token: string) {
    store.setReCaptchaToken(token);
    inBackground(store.onSubmit());
    endChallenge();
  }
  return (
    <KVBackgroundContainer color={DesignToken.color.WhiteFill}>
      <ReceiptHead />
      <KVContainer alignSelf="center" py={8} width={DesignToken.width.contained}>
        <LookUpFields model={store.receiptPortalModel} />
        <KVSpacer size="md" />
        <KVButton.Solid
          alignSelf="flex-end"
          dataLinkInfo="submit cta"
          i18nKey="text.receiptPortal.formSubmit_ctaLabel"
          isLoading={network.isBusy}
          onPress={() => setChallenged(store.isValidSubmission)}
          size="large"
          width={{ base: "100%", md: "auto" }}
        >
          SUBMIT
        </KVButton.Solid>
        <KVSpacer size="3xl" />
        <StyledHtml
          html={t("text.receiptPortal.disclaimer", disclaimer)}
          textAlign="center"
          variant="caption"
        />
      </KVContainer>
      <KVReCaptcha
        baseURL={ApiServices.Config.getDefaultAPIPrefix() ?? ""}
        isOpen={isChallenged}
        onClose={endChallenge}
        onError={fail}
        onVerify={lookUp}
        reCaptchaRef={challenge}
        siteKey={store.reRecaptchaSiteKey ?? ""}
      />
    </KVBackgroundContainer>
  );
});
