export type VoiceCallEvent = "ringing" | "connected" | "connectFailure" | "disconnected";

/** A phone call over the internet. */
export interface VoiceCall {
  /** Returns the last event, which listeners may have missed. */
  getState(): VoiceCallEvent | "connecting";
  on(event: VoiceCallEvent, listener: () => void): void;
  off(event: VoiceCallEvent, listener: () => void): void;
  mute(isMuted: boolean): Promise<void>;
  disconnect(): Promise<void>;
}

export interface AudioDevice {
  type: "earpiece" | "speaker" | "bluetooth";
  /** Plays the call on this device. */
  select(): Promise<void>;
}

export interface AudioDevices {
  audioDevices: AudioDevice[];
  selectedDevice?: AudioDevice;
}
