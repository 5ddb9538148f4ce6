import { getEnvProps } from "vornix/foundation/environment";
import type { Device } from "../device/device";
import { toBase64Url } from "./base64-url";
import { IdentityError } from "./identity-error";

type SocialNetwork = "google" | "facebook" | "apple";

interface SocialAccount {
  accessToken: string;
  user: string;
  email: string | null;
  fullName: { givenName: string | null; familyName: string | null };
}

/** Signs the guest in on a social network's page. Returns null if the guest cancels. */
export async function signInSocially(
  network: SocialNetwork,
  { signInBrowser, getRandomBytes }: Pick<Device, "signInBrowser" | "getRandomBytes">,
): Promise<SocialAccount | null> {
  const { APP_ID, SOCIAL_SIGN_IN_URL } = getEnvProps();
  if (!SOCIAL_SIGN_IN_URL) throw new Error("No page for social sign-in is set");
  const redirectUri = signInBrowser.toRedirectUri(`${APP_ID}://auth`);
  const state = toBase64Url(getRandomBytes(32));
  const query = new URLSearchParams({ redirect_uri: redirectUri, state });
  const page = `${SOCIAL_SIGN_IN_URL}/${network}?${query}`;
  const address = await signInBrowser.open(page, redirectUri);
  const response = new URL(address ?? redirectUri).searchParams;
  if (!address || response.get("error") === "access_denied") return null;
  if (response.get("state") !== state) throw new IdentityError("state_mismatch");
  const accessToken = response.get("access_token");
  if (!accessToken) throw new IdentityError(response.get("error") ?? "no_token");
  return {
    accessToken,
    user: response.get("user") ?? "",
    email: response.get("email"),
    fullName: { givenName: response.get("given_name"), familyName: response.get("family_name") },
  };
}
