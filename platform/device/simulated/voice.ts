import type { AudioDevice, VoiceCall, VoiceCallEvent, VoiceClient } from "../voice";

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
