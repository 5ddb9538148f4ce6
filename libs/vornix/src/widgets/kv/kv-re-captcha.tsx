import { type Ref, useImperativeHandle, useState } from "react";
import type { ReCaptchaProps } from "../re-captcha/re-captcha";
import ReCaptcha from "../re-captcha/re-captcha";

export interface KVReCaptchaHandle {
  open: () => void;
  /** Replaces the challenge with a new one. */
  reset: () => void;
}

interface KVReCaptchaProps extends Omit<ReCaptchaProps, "isOpen" | "onClose" | "onError"> {
  /** Opens the challenge. A page can also call `open()` of the ref. */
  isOpen?: boolean;
  reCaptchaRef?: Ref<KVReCaptchaHandle>;
  onClose?: () => void;
  onError?: (text?: string) => void;
}

/** Asks the guest to prove that they are human. */
export function KVReCaptcha(props: KVReCaptchaProps) {
  const { isOpen = false, reCaptchaRef, onVerify, onClose, onError, ...challenge } = props;
  const [isOpened, setIsOpened] = useState(false);
  const [round, setRound] = useState(0);
  useImperativeHandle(
    reCaptchaRef,
    () => ({ open: () => setIsOpened(true), reset: () => setRound((last) => last + 1) }),
    [],
  );
  /** Returns a callback that first closes the challenge if the ref has opened it. */
  const closing =
    <Values extends unknown[]>(callback?: (...values: Values) => void) =>
    (...values: Values) => {
      setIsOpened(false);
      callback?.(...values);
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
