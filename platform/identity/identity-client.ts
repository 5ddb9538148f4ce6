import { sha256 } from "@noble/hashes/sha2.js";
import { sharedRun } from "vornix/foundation/guards/shared-run";
import { handle } from "vornix/foundation/handle";
import { withinTime } from "vornix/foundation/timing";
import type { Device } from "../device/device";
import { toBase64Url } from "./base64-url";
import { readClaims } from "./claims";
import { IdentityError } from "./identity-error";
import { TokenCache, type Tokens } from "./token-cache";

interface IdentityClientSettings {
  clientId: string;
  authorityUrl: string;
  redirectUri: string;
  scope: string;
}

const requestTimeout = 60_000;

type PhoneServices = Pick<Device, "signInBrowser" | "secure" | "fetch" | "getRandomBytes">;

/**
 * Signs guests in on the identity provider's page, with the authorisation code flow and PKCE (RFC
 * 7636).
 */
export class IdentityClient {
  private readonly cache: TokenCache;
  /** Number of `clearTokens()` calls. Tokens requested before the latest call are dropped. */
  private signOuts = 0;

  constructor(
    private readonly settings: IdentityClientSettings,
    private readonly device: PhoneServices,
  ) {
    this.cache = new TokenCache(device.secure);
  }

  async authorize(extraParameters: Record<string, string>): Promise<Tokens> {
    const { clientId, authorityUrl, scope } = this.settings;
    const { signInBrowser } = this.device;
    const redirectUri = signInBrowser.toRedirectUri(this.settings.redirectUri);
    const [verifier, state] = [this.randomText(), this.randomText()];
    const query = new URLSearchParams({
      client_id: clientId,
      response_type: "code",
      redirect_uri: redirectUri,
      scope,
      state,
      code_challenge: toBase64Url(sha256(new TextEncoder().encode(verifier))),
      code_challenge_method: "S256",
      ...extraParameters,
    });
    const address = await signInBrowser.open(`${authorityUrl}/authorize?${query}`, redirectUri);
    return this.fetchTokens({
      grant_type: "authorization_code",
      code: readCode(address, state),
      code_verifier: verifier,
      redirect_uri: redirectUri,
    });
  }

  /**
   * Returns a valid access token without showing a page. Concurrent callers share one renewal,
   * because a refresh token may work only once.
   */
  readonly acquireTokenSilently = sharedRun(async (userId: string) => {
    const tokens = await this.cache.read(userId);
    if (!tokens) throw new IdentityError("no_tokens_found");
    const now = Date.now();
    // If the phone's clock was set back, it doesn't tell when the token expires.
    if (tokens.received <= now && now < tokens.expires) return tokens.accessToken;
    const refreshToken = tokens.refreshToken ?? "";
    const grant = { grant_type: "refresh_token", refresh_token: refreshToken };
    return (await this.fetchTokens(grant, tokens)).accessToken;
  });

  /** Deletes the tokens, in memory and on the phone. */
  async clearTokens() {
    this.signOuts += 1;
    this.acquireTokenSilently.forget();
    await this.cache.clear();
  }

  /** False after the app's start, until the guest has signed in, silently or not. */
  hasTokens() {
    return this.cache.isFilled();
  }

  private async fetchTokens(grant: Record<string, string>, known?: Tokens): Promise<Tokens> {
    const { clientId, authorityUrl, scope } = this.settings;
    const { signOuts } = this;
    const request = this.device.fetch(`${authorityUrl}/token`, {
      method: "POST",
      headers: { "Content-Type": "application/x-www-form-urlencoded" },
      body: new URLSearchParams({ client_id: clientId, scope, ...grant }).toString(),
    });
    const read = request.then((it): Promise<TokenResponse> => it.json());
    const [isUnreachable, response] = await handle(withinTime(read, requestTimeout));
    if (isUnreachable) throw new IdentityError("network_error");
    if (!response.access_token) {
      throw new IdentityError(response.error ?? "no_token", response.error_description);
    }
    if (signOuts !== this.signOuts) throw new IdentityError("sign_in_cancelled");
    const tokens = toTokens(response, known);
    await this.cache.save(tokens);
    return tokens;
  }

  private randomText() {
    return toBase64Url(this.device.getRandomBytes(32));
  }
}

/** Reads the authorisation code from the redirect's URL. */
function readCode(address: string | null, state: string): string {
  if (!address) throw new IdentityError("user_cancelled");
  const response = new URL(address).searchParams;
  if (response.get("state") !== state) throw new IdentityError("state_mismatch");
  const error = response.get("error");
  if (error === "access_denied") throw new IdentityError("user_cancelled");
  const code = response.get("code");
  if (!code) {
    throw new IdentityError(error ?? "no_code", response.get("error_description") ?? undefined);
  }
  return code;
}

interface TokenResponse {
  access_token?: string;
  id_token?: string;
  refresh_token?: string;
  /** In seconds. */
  expires_in?: number | string;
  error?: string;
  error_description?: string;
}

/** Reads the tokens of a response. A renewal may omit those that haven't changed. */
function toTokens(response: TokenResponse, known?: Tokens): Tokens {
  const idToken = response.id_token ?? known?.idToken;
  const claims = idToken ? readClaims(idToken) : undefined;
  const aMinute = 60_000;
  return {
    userId: known?.userId ?? claims?.oid ?? claims?.sub ?? "",
    accessToken: response.access_token ?? "",
    refreshToken: response.refresh_token ?? known?.refreshToken,
    idToken,
    received: Date.now(),
    // Expires a minute early, so that a token doesn't expire while a request is on its way.
    expires: Date.now() + Number(response.expires_in ?? 0) * 1000 - aMinute,
  };
}
