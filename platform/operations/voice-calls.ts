import type { VoiceCalls } from "vornix/core/platform-util";
import { getEnvProps } from "vornix/foundation/environment";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import type { Device } from "../device/device";

/**
 * Calls a restaurant from the app. A server issues the access token, because the app couldn't keep
 * the signing secret safe.
 */
export const voiceCalls = (
  { fetch, microphone, voice }: Device,
  getAccessToken: () => Promise<string | null>,
): VoiceCalls => ({
  requestMicrophonePermission: () => microphone.request(),
  hasMicrophonePermission: () => microphone.isAllowed(),

  async getTwilioAccessToken(identity, applicationSid) {
    const { VOICE_TOKEN_URL } = getEnvProps();
    if (!VOICE_TOKEN_URL) throw new Error("No provider of voice tokens is set");
    const [, guest] = await handle(getAccessToken());
    const response = await fetch(VOICE_TOKEN_URL, {
      method: "POST",
      headers: {
        "Content-Type": "application/json",
        ...(guest && { Authorization: `Bearer ${guest}` }),
      },
      body: JSON.stringify({ identity, applicationSid }),
    });
    const { token } = response.ok ? ((await response.json()) as { token?: string }) : {};
    if (!token) throw new Error("The provider gave no voice token");
    return token;
  },

  async placeVoiceCall(token, parameters) {
    await voice.register(token);
    const call = await voice.connect(token, parameters);
    const [failure, audioDevices] = await handle(voice.getAudioDevices());
    if (!failure) return { call, audioDevices };
    // Ends the call, which would stay connected after the error.
    await ignoreFailure(call.disconnect());
    throw failure;
  },
});
