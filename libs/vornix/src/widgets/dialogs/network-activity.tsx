/*
 * Blocks the screen while work is running or after the network failed. `NetworkActivity` chooses
 * what lies on the overlay: an error puts up `NetworkRetry`, even if `show` is also set, and
 * otherwise it is `Veil`.
 */
import { useEffect, useRef } from "react";
import { Animated, StyleSheet } from "react-native";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { moveTo } from "vornix/ui/overlay/motion";
import { Overlay } from "vornix/ui/overlay/overlay";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";
import { NetworkRetry, type NetworkRetryProps } from "./network-retry";

interface NetworkActivityProps extends NetworkRetryProps {
  show: boolean;
}

/** In milliseconds. Shorter work shows no spinner. */
const spinnerDelay = 500;

/** Covers the screen with a spinner, or with a RETRY button after a network failure. */
export function NetworkActivity({ show, ...retry }: NetworkActivityProps) {
  return (
    <Overlay hidesKeyboard={retry.error} isOpen={show || retry.error} layer="busy">
      {retry.error ? <NetworkRetry {...retry} /> : <Veil />}
    </Overlay>
  );
}

/**
 * Covers the screen at once but starts out transparent. Work of 300 ms unmounts it before the
 * timer fires, so nothing is seen.
 */
function Veil() {
  const isApp = useIsPhoneApp();
  // The ref keeps one animated value across renders; a new one would start again at 0.
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const timer = setTimeout(() => moveTo(opacity, 1), spinnerDelay);
    return () => clearTimeout(timer);
  }, [opacity]);
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]} testID="busy">
      <Center bg={isApp ? "rgba(51, 51, 51, 0.4)" : "rgba(0, 0, 0, 0.2)"} flex={1}>
        <Spinner color={isApp ? "networkIndicatorColor" : "black"} size="lg" />
      </Center>
    </Animated.View>
  );
}
