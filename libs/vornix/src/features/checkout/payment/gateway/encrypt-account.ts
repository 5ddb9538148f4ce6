import type { FraudSignals } from "vornix/core/platform-util";
import { handle } from "vornix/foundation/handle";

/** The fields of a card that are encrypted for the gateway. */
interface CardSecrets {
  /** The card's number, or a saved card's token. */
  paymentCardToken: string;
  securityCode: string;
  expirationMonth: string;
  expirationYear: string;
}

/** A field that can't be encrypted becomes an empty text. */
export async function encryptAccount(
  bridge: Pick<FraudSignals, "encryptUsingRSA">,
  secrets: CardSecrets,
  publicKey: string,
): Promise<CardSecrets> {
  const encrypted = { ...secrets };
  for (const name of Object.keys(secrets) as (keyof CardSecrets)[]) {
    const [, cipher] = await handle(bridge.encryptUsingRSA(secrets[name], publicKey));
    encrypted[name] = cipher ? `ENC_[${cipher}]` : "";
  }
  return encrypted;
}
