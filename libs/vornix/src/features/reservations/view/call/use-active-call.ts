import { useCallback, useEffect, useRef, useState } from "react";
import type { AudioDevices, VoiceCall, VoiceCallEvent } from "vornix/core/voice-call";
import { inBackground } from "vornix/foundation/guards/in-background";
import { useLatest } from "vornix/ui/elements/use-latest";

/** How long a call may take to connect, in milliseconds. */
const ringTimeout = 60_000;

const statusTexts: Partial<Record<string, string>> = {
  ringing: "ringing...",
  connectFailure: "Call Failed",
};

/**
 * Controls a call and returns its state. `onEnd` is called once when the call ends or fails.
 * Unmounting ends the call without calling `onEnd`.
 */
export function useActiveCall(call: VoiceCall, onEnd: () => void) {
  const isHeld = useRef(true);
  const end = useLatest(onEnd);
  const [status, setStatus] = useState(call.getState());
  const [seconds, setSeconds] = useState(0);
  const [isMuted, setIsMuted] = useState(false);
  const isConnected = status === "connected";

  const releaseCall = useCallback(
    (hangsUp: boolean) => {
      if (!isHeld.current) return false;
      isHeld.current = false;
      if (hangsUp) inBackground(call.disconnect());
      return true;
    },
    [call],
  );
  const leave = useCallback(
    (hangsUp: boolean) => {
      if (releaseCall(hangsUp)) end.current();
    },
    [releaseCall, end],
  );

  useEffect(() => {
    const follow = (event: VoiceCallEvent) => () => {
      setStatus(event);
      if (event === "connectFailure") leave(true);
      if (event === "disconnected") leave(false);
    };
    const events = ["ringing", "connected", "connectFailure", "disconnected"] as const;
    const listeners = events.map((event) => [event, follow(event)] as const);
    for (const [event, listener] of listeners) call.on(event, listener);
    // The call may have changed its state before this screen mounted.
    const [, missed] = listeners.find(([event]) => event === call.getState()) ?? [];
    missed?.();
    return () => {
      for (const [event, listener] of listeners) call.off(event, listener);
      releaseCall(true);
    };
  }, [call, leave, releaseCall]);

  useEffect(() => {
    if (!isConnected) {
      const timer = setTimeout(() => leave(true), ringTimeout);
      return () => clearTimeout(timer);
    }
    const timer = setInterval(() => setSeconds((passed) => passed + 1), 1_000);
    return () => clearInterval(timer);
  }, [isConnected, leave]);

  return {
    seconds,
    statusText: statusTexts[status] ?? "",
    isMuted,
    toggleMute() {
      inBackground(call.mute(!isMuted));
      setIsMuted(!isMuted);
    },
    hangUp: () => leave(true),
  };
}

/** Switches between earpiece and speaker. */
export function useSpeaker({ audioDevices }: AudioDevices) {
  const [isOn, setIsOn] = useState(false);
  function toggle() {
    const device = audioDevices.find(({ type }) => type === (isOn ? "earpiece" : "speaker"));
    if (!device) return;
    setIsOn(!isOn);
    inBackground(device.select());
  }
  return [isOn, toggle] as const;
}
