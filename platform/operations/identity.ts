import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { AppAuthConfig, IdentityProvider, PlatformUtil } from "vornix/core/platform-util";
import { getAzureAuthErrorMessage, getLoginSource } from "vornix/foundation/identity-provider";
import { PlatformType } from "vornix/foundation/platform-type";
import type { Device } from "../device/device";
import { readClaims } from "../identity/claims";
import { IdentityClient } from "../identity/identity-client";
import { IdentityError } from "../identity/identity-error";
import { logFailure } from "../log-failure";

/** The storage key of the user id, which the silent sign-in needs. */
const USER_ID = storageKeys.AZURE_AUTH_USER_ID;

type Bridge = Pick<
  PlatformUtil,
  | "getFromLocalStorage"
  | "saveInLocalStorage"
  | "removeFromLocalStorage"
  | "dispatchEvent"
  | "navigateToRoute"
  | "getApplicationVersion"
>;

/** Signing in and out at the group's identity provider. */
export function identity(device: Device, bridge: Bridge): IdentityProvider {
  const { os } = device.system;
  let client: IdentityClient | undefined;
  let clientConfig = "";

  const getClient = () => {
    if (!client) throw new IdentityError("not_configured");
    return client;
  };
  const dispatch = (name: string, data: object) =>
    bridge.dispatchEvent("AnalyticsEvent", name, data);
  const removeAzureAuthUserID = () => bridge.removeFromLocalStorage(USER_ID);

  const readable = (what: string, failure: unknown) => {
    logFailure(what, failure);
    return new Error(getAzureAuthErrorMessage(false, failure));
  };

  return {
    createAuthInstance(config) {
      const text = JSON.stringify(config);
      // The stores configure the client each time they start, and a new client would have no tokens
      // in memory.
      if (text === clientConfig) return;
      clientConfig = text;
      client = new IdentityClient(toClientSettings(config, os), device);
    },

    async authenticateUser(forCreateAccount = false) {
      try {
        const showLoginPage = String(!forCreateAccount);
        const tokens = await getClient().authorize({ prompt: "login", showLoginPage });
        await bridge.saveInLocalStorage(USER_ID, tokens.userId);
        const claims = readClaims(tokens.idToken ?? "");
        const { newUser: isNewUser = false, isSocialLoginFlow: isSocialFlow = false } = claims;
        const source = getLoginSource(claims.idp);
        dispatch(nameSignIn(isNewUser, source), { source });
        if (isNewUser) bridge.navigateToRoute("CreateAccountConfirmation");
        return { isNewUser, accessToken: tokens.accessToken, isSocialFlow };
      } catch (failure) {
        throw readable("The sign-in failed:", failure);
      }
    },

    async trySilentAuthentication() {
      const userId = await bridge.getFromLocalStorage(USER_ID);
      const attempt = () => ({ userId, timestamp: new Date().toISOString() });
      dispatch("SilentAuthenticationAttempted", attempt());
      if (!userId) {
        dispatch("SilentAuthenticationFailed", attempt());
        return null;
      }
      try {
        return await getClient().acquireTokenSilently(userId);
      } catch (failure) {
        const { message, errorCode, error_description } = failure as Partial<IdentityError>;
        // Keeps the tokens if the cause is a lost connection or a locked phone.
        const isRefused = failure instanceof IdentityError && errorCode !== "network_error";
        if (isRefused) await client?.clearTokens();
        logFailure("The silent sign-in failed:", failure);
        dispatch("SilentAuthenticationFailed", {
          error: message || "Unknown error",
          errorCode: errorCode || "UNKNOWN",
          errorDescription: error_description || "No description available",
          ...attempt(),
          deviceInfo: {
            platform: PlatformType.APP,
            osVersion: os,
            appVersion: bridge.getApplicationVersion(),
          },
        });
        throw failure;
      }
    },

    async signOutUser() {
      try {
        await client?.clearTokens();
        await removeAzureAuthUserID();
      } catch (failure) {
        throw readable("The sign-out failed:", failure);
      }
    },
    isUserLoggedIn: () => client?.hasTokens() ?? false,
    removeAzureAuthUserID,
  };
}

const toClientSettings = (config: AppAuthConfig, os: "ios" | "android") => ({
  clientId: config.clientId,
  authorityUrl: [
    config.authorityBase,
    config.policies.signUpSignIn,
    config.authorityUrlSuffix,
  ].join(""),
  redirectUri: config.redirectUri[os],
  scope: [config.scope].flat().join(" "),
});

function nameSignIn(isNewUser: boolean, source: string) {
  if (source === "Local") return isNewUser ? "CreateAccountComplete" : "login success";
  return `${isNewUser ? "Account created successfully" : "login success"} - ${source}`;
}
