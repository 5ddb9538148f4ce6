import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect } from "react";
import type { UIError } from "vornix/api/errors/ui-error";
import { useCriticalMode } from "vornix/features/account/help/use-critical-mode";
import { getEnvProps } from "vornix/foundation/environment";
import { Logger } from "vornix/foundation/logger";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { hideSplash } from "./splash";

/** Returns the text that testers see. Errors of the services have a list of reasons. */
function describe(failure: unknown) {
  const { message, errors } = failure as Partial<Error & UIError>;
  const reasons = errors?.map((reason) => reason.message ?? reason.title).join("\n");
  return message || reasons || (typeof failure === "string" ? failure : "Unexpected Error");
}

interface CriticalModeFallbackProps {
  /** The error that has stopped the app, if any. */
  error?: unknown;
  resetError?: () => void;
  /** The app, rendered while nothing is wrong. */
  children?: ReactNode;
}

/** Replaces the app after an error, or while critical mode is active. */
export const CriticalModeFallback = observer(function CriticalModeFallback({
  error,
  resetError,
  children,
}: CriticalModeFallbackProps) {
  const { mode, orderFromWebsite } = useCriticalMode();
  const { top, bottom } = useInsets();
  const isLive = getEnvProps().APP_KV_SERVICES_ENV === "production";
  const isShown = Boolean(error) || String(mode?.isActive) === "true";

  useEffect(() => {
    if (!isShown) return;
    hideSplash();
    // console.error() reports to the crash reporter. Test builds only log the error here.
    if (!isLive && error) Logger.log((error as Partial<Error>).stack ?? describe(error));
    else if (error instanceof Error) console.error(error);
  }, [isShown, isLive, error]);

  if (!isShown) return children;
  return (
    <Center bg="criticalModeBg" flex={1} pb={`${bottom + 24}px`} pt={`${top + 24}px`} px={8}>
      <BrandIcon height={48} iconName="critical-mode-brand-logo" width={200} />
      <Center flex={1}>
        <Center bg="mobileBg" height="160px" mb={6} rounded="full" width="160px">
          <BrandIcon height={110} iconName="mobile-critical-mode" width={110} />
        </Center>
        <Text accessibilityRole="header" fontSize={24} fontWeight="700" textAlign="center">
          {t("text.criticalmode.heading_text", "Something ain't right...")}
        </Text>
        {mode?.message ? (
          <Text mt={3} textAlign="center">
            {mode.message}
          </Text>
        ) : null}
        {error && !isLive ? (
          <Text color="role.error" mt={3} noOfLines={6} textAlign="center">
            {describe(error)}
          </Text>
        ) : null}
      </Center>
      <Button
        alignSelf="stretch"
        onPress={error ? resetError : orderFromWebsite}
        variant="criticalModeOrderCTA"
      >
        {error
          ? t("button.criticalmode.go_back_to_home", "GO BACK TO HOME")
          : t("button.criticalmode.order_from_website", "ORDER FROM WEBSITE")}
      </Button>
    </Center>
  );
});
