import type { VoiceCalls } from "vornix/core/platform-util";
import { getEnvProps } from "vornix/foundation/environment";
import { handle } from "vornix/foundation/handle";
import type { Device } from "../device/device";

/**
 * The token that lets the guest call a restaurant from the app. A server of the group's issues it,
 * because the app could not keep the secret that signs it.
 */
export const voiceCalls = (
  { fetch }: Device,
  getAccessToken: () => Promise<string | null>,
): VoiceCalls => ({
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
});
