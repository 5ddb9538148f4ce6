import type { AudioDevices, VoiceCall } from "vornix/core/voice-call";

/** Places calls over the internet. */
export interface VoiceClient {
  /** Makes the phone known to the service; an iPhone's push registry is ready after it. */
  register(token: string): Promise<void>;
  connect(token: string, parameters: Record<string, string>): Promise<VoiceCall>;
  getAudioDevices(): Promise<AudioDevices>;
}
