import { runInAction } from "mobx";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import { useIsMounted } from "vornix/widgets/hooks/use-is-mounted";
import type { Payment } from "../../payment";

/** "check" loads the entered card's balance, and "add" adds the card. */
export type GiftCardStep = "check" | "add";

/** Shows the errors of the form's fields. Returns true if there are none. */
function isCardComplete(payment: Payment): boolean {
  const { giftCardInfo: form, isGiftCardPinFeatureEnable: hasPin, cardAlreadySaved } = payment;
  const key = "text.paymentoptions.giftcard";
  return runInAction(() => {
    form.errorMessage = "";
    form.giftCardPinErrorMessage = "";
    form.giftCardNumberAndPinErrorMessage = "";
    if (!form.isGCNumberValid) {
      form.errorMessage = t(`${key}.gcNumberLength`, "Gift card number length must be 16 digits");
    } else if (cardAlreadySaved) {
      const message = t(`${key}.alreadyExists`, "This gift card is already saved in your profile");
      form.errorMessage = message;
      form.giftCardPinErrorMessage = message;
    }
    if (hasPin && !form.isGiftCardPinValid) {
      form.giftCardPinErrorMessage = t(`${key}.gcPinLength`, "PIN must be 4 digits");
    }
    return !form.errorMessage && !(hasPin && form.giftCardPinErrorMessage);
  });
}

/**
 * Checks the entered gift card's balance, or adds the card. Each request needs a captcha first, and
 * only one runs at a time.
 */
export function useGiftCardEntry(fromCheckout: boolean, onAdded: () => void) {
  const payment = usePayment();
  const { appMessages, user } = useStore();
  const isMounted = useIsMounted();
  const [step, setStep] = useState<GiftCardStep>("check");
  const [isChallenged, setIsChallenged] = useState(false);
  const [isWorking, setIsWorking] = useState(false);

  function begin(next: GiftCardStep) {
    if (isChallenged || isWorking || !isCardComplete(payment)) return;
    setStep(next);
    setIsChallenged(true);
  }

  async function add() {
    const isToBeSaved = !fromCheckout || payment.giftCardInfo.saveGiftCardToProfile;
    if (isToBeSaved && user.isLoggedIn) await payment.saveGiftCardToProfile(fromCheckout);
    else {
      await payment.getGiftCardBalance();
      if (isMounted.current) payment.addNewGiftCard();
    }
    if (isMounted.current) onAdded();
  }

  async function afterCaptcha(token: string) {
    setIsChallenged(false);
    setIsWorking(true);
    const form = payment.giftCardInfo;
    runInAction(() => {
      form.captchaToken = token;
      form.isCaptchaValid = true;
    });
    const [failure] = await handle(step === "add" ? add() : payment.getGiftCardBalance());
    clearToken(Boolean(failure));
    setIsWorking(false);
  }

  /** Clears the captcha's token, which is valid for only one request. */
  function clearToken(hasFailed: boolean) {
    const form = payment.giftCardInfo;
    runInAction(() => {
      form.captchaToken = null;
      form.isCaptchaValid = false;
      if (hasFailed) form.gcBalance = null;
    });
  }

  function fail(text?: string) {
    setIsChallenged(false);
    clearToken(true);
    appMessages.showError("Error", text || "Something went wrong, try again later");
  }
  return {
    begin,
    step,
    isWorking,
    challenge: {
      isOpen: isChallenged,
      onVerify: (token: string) => void afterCaptcha(token),
      onError: fail,
      onClose: () => setIsChallenged(false),
    },
  };
}
