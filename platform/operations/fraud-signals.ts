import { encryptText } from "vornix/api/encryption/encrypt-text";
import type { FraudSignals } from "vornix/core/platform-util";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import type { Device } from "../device/device";
import type { BotManagerLogLevel } from "../device/fraud-signals";
import { logFailure } from "../log-failure";

const logLevels: BotManagerLogLevel[] = ["info", "warn", "error", "none"];

const isLogLevel = (level: string): level is BotManagerLogLevel =>
  (logLevels as string[]).includes(level);

/**
 * Fraud protection for payments: device fingerprint, bot detection and the encryption of card
 * fields.
 */
export function fraudSignals({ fingerprint, botManager }: Device) {
  let isFingerprintStarted = false;

  return {
    initDFP(tenantId) {
      if (isFingerprintStarted) return;
      try {
        fingerprint.initDFP(tenantId);
        isFingerprintStarted = true;
      } catch (failure) {
        logFailure("DFP Init Failed", failure);
      }
    },
    getDFPSessionId: async () => (isFingerprintStarted ? fingerprint.getDFPSessionId() : null),

    async getSensorData() {
      const [, data] = await handle(botManager.getSensorData());
      return data || null;
    },
    async showChallengeAction(...parts: unknown[]) {
      const [failure, response] = await handle(botManager.showChallengeAction(...parts));
      if (!failure) return response.challengeActionStatus;
      logFailure("Error during challenge action:", failure);
      throw failure;
    },
    setLogLevel(level) {
      if (!isLogLevel(level)) {
        const valid = logLevels.join(", ");
        return Logger.log(`Invalid log level: ${level}. Valid levels are: ${valid}`);
      }
      botManager.setLogLevel(level);
      Logger.log(`Akamai BMP log level set to ${level}`);
    },

    encryptUsingRSA: encryptText,
  } satisfies FraudSignals & Record<string, unknown>;
}
