import type { AudioDevice, VoiceCall, VoiceCallEvent } from "vornix/core/voice-call";
import type { VoiceClient } from "../voice";
import type { PhoneState } from "./phone-state";

class SimulatedCall implements VoiceCall {
  private readonly listeners = new Map<VoiceCallEvent, Set<() => void>>();
  private state: ReturnType<VoiceCall["getState"]> = "connecting";
  private readonly timers: ReturnType<typeof setTimeout>[];

  constructor(answer: "connected" | "connectFailure") {
    this.timers = [
      setTimeout(() => this.emit("ringing"), 500),
      setTimeout(() => this.emit(answer), 3_000),
    ];
  }

  getState() {
    return this.state;
  }

  on(event: VoiceCallEvent, listener: () => void) {
    this.listeners.set(event, (this.listeners.get(event) ?? new Set()).add(listener));
  }

  off(event: VoiceCallEvent, listener: () => void) {
    this.listeners.get(event)?.delete(listener);
  }

  async mute() {}

  async disconnect() {
    for (const timer of this.timers) clearTimeout(timer);
    if (this.state !== "disconnected") this.emit("disconnected");
  }

  private emit(event: VoiceCallEvent) {
    this.state = event;
    for (const listener of this.listeners.get(event) ?? []) listener();
  }
}

const audioDevices: AudioDevice[] = [
  { type: "earpiece", select: async () => {} },
  { type: "speaker", select: async () => {} },
];

export class SimulatedVoice implements VoiceClient {
  private call?: SimulatedCall;

  constructor(private readonly phone: PhoneState) {}

  async register() {}

  async connect() {
    this.call = new SimulatedCall(this.phone.restaurantPicksUp ? "connected" : "connectFailure");
    return this.call;
  }

  async getAudioDevices() {
    return { audioDevices, selectedDevice: audioDevices[0] };
  }

  /** Ends the call as the restaurant would. */
  async hangUp() {
    await this.call?.disconnect();
  }
}
