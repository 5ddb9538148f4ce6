import { createHmac, randomBytes, randomUUID } from "node:crypto";
import { bodyOf } from "../frame/call";
import { apiFailure } from "../frame/http";
import type { Routes } from "../frame/router";
import { signedIn } from "./signed-in-guest";

const secret = randomBytes(32);
const KEY_ID = "SKsandbox";

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString("base64url");

/** Returns a token with which the guest's phone can place voice calls for an hour. */
const issueVoiceToken = signedIn((call) => {
  const { identity, applicationSid } = bodyOf<{ identity: string; applicationSid: string }>(call);
  if (!identity) return apiFailure(400, "NO_IDENTITY", "Say who calls.");
  const issued = Math.floor(call.world.clock.now() / 1000);
  const content = [
    encode({ typ: "JWT", alg: "HS256", cty: "twilio-fpa;v=1" }),
    encode({
      jti: `${KEY_ID}-${randomUUID()}`,
      iss: KEY_ID,
      sub: "ACsandbox",
      iat: issued,
      exp: issued + 3600,
      grants: { identity, voice: { outgoing: { application_sid: applicationSid } } },
    }),
  ].join(".");
  const signature = createHmac("sha256", secret).update(content).digest("base64url");
  return { token: `${content}.${signature}` };
});

export const voiceRoutes: Routes = { "POST /voice-token": issueVoiceToken };
