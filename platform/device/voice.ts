export type VoiceCallEvent = "ringing" | "connected" | "connectFailure" | "disconnected";

export interface VoiceCall {
  on(event: VoiceCallEvent, listener: () => void): void;
  off(event: VoiceCallEvent, listener: () => void): void;
  mute(isMuted: boolean): Promise<void>;
  disconnect(): Promise<void>;
}

export interface AudioDevice {
  type: "earpiece" | "speaker" | "bluetooth";
  select(): Promise<void>;
}

/** Places calls over the internet. */
export interface VoiceClient {
  register(token: string): Promise<void>;
  connect(token: string, parameters: Record<string, string>): Promise<VoiceCall>;
  getAudioDevices(): Promise<{ audioDevices: AudioDevice[]; selectedDevice?: AudioDevice }>;
}
