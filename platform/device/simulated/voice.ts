import type { AudioDevice, Microphone, VoiceCall, VoiceCallEvent, VoiceClient } from "../voice";
import type { PhoneState } from "./phone-state";
import type { Ask } from "./prompts";

export function simulateMicrophone(phone: PhoneState, ask: Ask): Microphone {
  return {
    isAllowed: async () => phone.microphone === "granted",
    async request() {
      if (phone.microphone === "undetermined") {
        const answer = await ask({
          title: "Allow the app to use the microphone?",
          message: "You can call restaurants with it.",
          choices: ["Don’t Allow", "Allow"],
        });
        phone.microphone = answer === "Allow" ? "granted" : "denied";
      }
      return phone.microphone === "granted";
    },
  };
}

/** A call that rings for a moment and is then answered. */
class SimulatedCall implements VoiceCall {
  private readonly listeners = new Map<VoiceCallEvent, Set<() => void>>();
  private readonly timers = [
    setTimeout(() => this.emit("ringing"), 500),
    setTimeout(() => this.emit("connected"), 3_000),
  ];

  on(event: VoiceCallEvent, listener: () => void) {
    this.listeners.set(event, (this.listeners.get(event) ?? new Set()).add(listener));
  }

  off(event: VoiceCallEvent, listener: () => void) {
    this.listeners.get(event)?.delete(listener);
  }

  async mute() {}

  async disconnect() {
    for (const timer of this.timers) clearTimeout(timer);
    this.emit("disconnected");
  }

  private emit(event: VoiceCallEvent) {
    for (const listener of this.listeners.get(event) ?? []) listener();
  }
}

const audioDevices: AudioDevice[] = [
  { type: "earpiece", select: async () => {} },
  { type: "speaker", select: async () => {} },
];

export const simulatedVoice: VoiceClient = {
  register: async () => {},
  connect: async () => new SimulatedCall(),
  getAudioDevices: async () => ({ audioDevices, selectedDevice: audioDevices[0] }),
};
