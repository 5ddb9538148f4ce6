import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { Onboarding } from "../frame/onboarding/onboarding";
import { RetryPanel } from "./busy-indicator";
import { ScreenStatusBar } from "./screen-status-bar";
import { useHiddenSplash } from "./use-hidden-splash";

/** Welcomes a new guest. Meanwhile, the app loads. */
export function OnBoardingScreen({ onContinue }: { onContinue: () => void }) {
  const { platformUtil } = useStore();
  useHiddenSplash();
  useEffect(() => void platformUtil.stopTrace("app_startup"), [platformUtil]);

  return (
    <>
      <ScreenStatusBar screen="OnBoardingScreen" />
      <Onboarding buttonFunction={onContinue} />
      <RetryPanel />
    </>
  );
}
