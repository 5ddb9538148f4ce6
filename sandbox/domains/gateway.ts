import { generateKeyPairSync } from "node:crypto";
import { fromBase64 } from "vornix/api/encryption/bytes";
import { decryptWithRSA } from "vornix/api/encryption/rsa";
import { bodyOf, type Call } from "../frame/call";
import { Reply } from "../frame/http";
import type { Routes } from "../frame/router";
import { badCards } from "../world/payments";

/** Key pairs take long to create, so they are short, and three of them are reused in turn. */
const pairs: { publicKey: string; privateKey: string }[] = [];

function keyPair(turn: number) {
  const place = turn % 3;
  pairs[place] ??= generateKeyPairSync("rsa", {
    modulusLength: 1024,
    publicKeyEncoding: { type: "spki", format: "pem" },
    privateKeyEncoding: { type: "pkcs8", format: "pem" },
  });
  return pairs[place];
}

function issueKey(call: Call) {
  const { world } = call;
  const { publicKey, privateKey } = keyPair(world.payments.keys.size);
  const tokenId = `rsa-${world.nextId()}`;
  const apiKey = `key-${world.nextId()}`;
  world.payments.keys.set(tokenId, { apiKey, privateKey });
  const { paymentCorrelationId: correlationId } = bodyOf<{ paymentCorrelationId: string }>(call);
  return { response: { status: "ACTIVE", publicKey, tokenId, apiKey, correlationId } };
}

const failure = (code: string, message: string, status = 400) =>
  new Reply(status, { code, message });

interface Account {
  type: "CREDIT" | "PAYPAL";
  credit?: {
    cardNumber?: string;
    securityCode?: string;
    cardType?: string;
    expiryDate?: { month?: string; year?: string };
    token?: { tokenId?: string };
  };
  paypal?: { payerId?: string; nonce?: string };
}

/** Checks the length and the check digit. */
function isCardNumber(number: string) {
  const digits = [...number].reverse().map(Number);
  const sum = digits.reduce((total, digit, place) => {
    const doubled = place % 2 ? digit * 2 : digit;
    return total + (doubled > 9 ? doubled - 9 : doubled);
  }, 0);
  return /^\d{13,19}$/.test(number) && sum % 10 === 0;
}

function hasExpired(month: string, year: string, now: number) {
  const fullYear = Number(year) + (year.length === 2 ? 2000 : 0);
  return !(Date.UTC(fullYear, Number(month), 1) > now);
}

function tokenize(
  call: Call,
  account: Account,
  kind: string | undefined,
  privateKey: string,
): unknown {
  const { world } = call;
  if (account.type === "PAYPAL") {
    const token = { tokenId: `${world.nextId()}00000PP01`, tokenProvider: "TRANS_ARMOR" };
    const expiryDate = { month: "12", year: "35" };
    return {
      type: "PAYPAL",
      paypal: { credit: { alias: "PP01", cardType: "PAYPAL", expiryDate, token } },
    };
  }
  const read = (field = "") => {
    const cipher = /^ENC_\[(.+)\]$/s.exec(field)?.[1];
    if (!cipher) throw new Error("A field isn't encrypted");
    return new TextDecoder().decode(decryptWithRSA(fromBase64(cipher), privateKey));
  };
  const { credit = {} } = account;
  const securityCode = read(credit.securityCode);
  const expired = hasExpired(
    read(credit.expiryDate?.month),
    read(credit.expiryDate?.year),
    world.clock.now(),
  );

  if (kind === "CLAIM_CHECK_NONCE") {
    const saved = read(credit.token?.tokenId);
    const isRight =
      securityCode !== "000" && badCards[saved.slice(-4)] !== "wrong code" && !expired;
    const tokenId = `nonce-${world.nextId()}`;
    world.payments.nonces.set(tokenId, isRight);
    return { token: { tokenId, tokenProvider: "TRANS_ARMOR" } };
  }

  const number = read(credit.cardNumber);
  const verdict = badCards[number.slice(-4)];
  if (verdict === "broken") return failure("500100", "The gateway is out of order", 500);
  if (!isCardNumber(number) || expired || verdict === "refused" || securityCode === "000") {
    return failure("CARD_VALIDATION_FAILED", "CARD_VALIDATION_FAILED");
  }
  const tokenId = `${world.nextId()}`.padStart(12, "9") + number.slice(-4);
  return {
    credit: { cardType: credit.cardType, token: { tokenId, tokenProvider: "TRANS_ARMOR" } },
  };
}

/** A retry with the same key gets the first response again. */
function accountToken(call: Call) {
  const { headers, world } = call;
  const key = world.payments.keys.get(headers.authorization?.replace("Bearer ", "") ?? "");
  if (!key || key.apiKey !== headers["api-key"]) return failure("401100", "Unknown key", 401);
  const body = bodyOf<{ account: Account; referenceToken: { tokenType: string } }>(call);
  try {
    key.response ??= tokenize(
      call,
      body.account ?? { type: "CREDIT" },
      body.referenceToken?.tokenType,
      key.privateKey,
    );
  } catch {
    return failure("400200", "The card fields can't be read");
  }
  return key.response;
}

export const gatewayRoutes: Routes = {
  "POST RSA_TOKEN": issueKey,
  "POST CORS_URL_RSA": accountToken,
  "POST VALIDATE_TOKEN": (call) => {
    const isRight = call.world.payments.nonces.get(bodyOf<{ nonce: string }>(call).nonce ?? "");
    return {
      response: isRight
        ? { transStatus: "Success" }
        : { transStatus: "error", statusMessage: "CARD_VALIDATION_FAILED" },
    };
  },
  "POST TOKENIZATION_FAILURE": () => ({ statusCode: 200, statusMessage: "Success" }),

  "POST GET_APPLE_PAY_TOKEN": ({ world }) => ({
    response: { merchantSessionIdentifier: `session-${world.nextId()}`, displayName: "Sandbox" },
  }),
  "POST TOKENIZE_PAYPAL": ({ world }) => ({
    status: "SUCCESS",
    paypalToken: `${world.nextId()}00000PP01`,
  }),

  // The gateway's older token service
  "POST SESSION_TOKEN": ({ world }) => ({
    status: "SUCCESS",
    correlationID: `corr-${world.nextId()}`,
    customerID: `cust-${world.nextId()}`,
    sessionToken: `session-${world.nextId()}`,
  }),
  "POST CORS_URL": ({ world }) => ({ token: `${world.nextId()}`.padStart(16, "9") }),
};
