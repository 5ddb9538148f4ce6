import type { AudioDevices, VoiceCall } from "vornix/core/voice-call";

/** Places calls over the internet. */
export interface VoiceClient {
  /** Registers the phone with the service. On iPhones, this must also set up the push registry. */
  register(token: string): Promise<void>;
  connect(token: string, parameters: Record<string, string>): Promise<VoiceCall>;
  getAudioDevices(): Promise<AudioDevices>;
}
