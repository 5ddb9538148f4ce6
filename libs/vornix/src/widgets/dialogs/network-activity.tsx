import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { Overlay } from "vornix/ui/overlay/overlay";
import { useIsPlatformMobile } from "../hooks/use-is-platform-mobile";
import { NetworkRetry, type NetworkRetryProps } from "./network-retry";

interface NetworkActivityProps extends NetworkRetryProps {
  /** The app is working. */
  show: boolean;
}

/** The veil over the whole app while it works. A failed network goes before work in progress. */
export function NetworkActivity({ show, ...retry }: NetworkActivityProps) {
  const isApp = useIsPlatformMobile();
  return (
    <Overlay isOpen={show || retry.error} layer="busy">
      {retry.error ? (
        <NetworkRetry {...retry} />
      ) : (
        <Center bg={isApp ? "rgba(51, 51, 51, 0.4)" : "rgba(0, 0, 0, 0.2)"} flex={1} testID="busy">
          <Spinner color={isApp ? "networkIndicatorColor" : "black"} size="lg" />
        </Center>
      )}
    </Overlay>
  );
}
