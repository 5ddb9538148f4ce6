import { type Ref, useImperativeHandle, useState } from "react";
import type { ReCaptchaProps } from "../re-captcha/re-captcha";
import ReCaptcha from "../re-captcha/re-captcha";

export interface KVReCaptchaHandle {
  open: () => void;
  /** Clears the challenge for another try. */
  reset: () => void;
}

interface KVReCaptchaProps extends Omit<ReCaptchaProps, "isOpen" | "onClose" | "onError"> {
  /** A page opens the challenge by this, or by `open()` of the reference. */
  isOpen?: boolean;
  reCaptchaRef?: Ref<KVReCaptchaHandle>;
  onClose?: () => void;
  onError?: (text?: string) => void;
}

/** Asks the guest to prove that they are no machine. */
export function KVReCaptcha(props: KVReCaptchaProps) {
  const { isOpen = false, reCaptchaRef, onVerify, onClose, onError, ...challenge } = props;
  const [isOpened, setIsOpened] = useState(false);
  const [round, setRound] = useState(0);
  useImperativeHandle(
    reCaptchaRef,
    () => ({ open: () => setIsOpened(true), reset: () => setRound((last) => last + 1) }),
    [],
  );
  /** What was opened by the reference closes by itself. */
  const closing =
    <Values extends unknown[]>(tell?: (...values: Values) => void) =>
    (...values: Values) => {
      setIsOpened(false);
      tell?.(...values);
    };
  return (
    <ReCaptcha
      {...challenge}
      isOpen={isOpen || isOpened}
      key={round}
      onClose={closing(onClose)}
      onError={closing(onError)}
      onVerify={closing(onVerify)}
    />
  );
}
