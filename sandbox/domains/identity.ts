import { bodyOf, type Call } from "../frame/call";
import type { Routes } from "../frame/router";
import { addGuest, findGuest, nextSecret, passwordMatches } from "../world/guests";
import type { SignIn } from "../world/sign-ins";
import { isNetwork, linkOf, type Network } from "../world/social-accounts";
import { signInPage, signUpPage } from "./identity-pages";
import { issueTokens } from "./identity-tokens";
import { fromOwnApp, sendBack } from "./return-address";
import { accountPage, pickedAccount } from "./social";

const CLIENT_ID = "vornix-app";
const FIVE_MINUTES = 5 * 60_000;

/** Accepts only requests with the app's client id and with PKCE. */
const fromClient = (handler: (call: Call) => unknown) =>
  fromOwnApp((call) => {
    const { client_id, response_type, code_challenge, code_challenge_method } = call.query;
    if (client_id !== CLIENT_ID) return sendBack(call, { error: "unauthorized_client" });
    const isProven = code_challenge_method === "S256" && code_challenge;
    if (response_type === "code" && isProven) return handler(call);
    return sendBack(call, { error: "invalid_request" });
  });

const viewOf = ({ query }: Call) =>
  query.view ?? (query.showLoginPage === "false" ? "sign-up" : "sign-in");

function showPage(call: Call) {
  const view = viewOf(call);
  if (view === "cancel") return sendBack(call, { error: "access_denied" });
  if (isNetwork(view)) return accountPage(call, view);
  return view === "sign-up" ? signUpPage(call) : signInPage(call);
}

type Form = Record<"email" | "password" | "firstName" | "lastName", string>;

function submitPage(call: Call) {
  const view = viewOf(call);
  if (isNetwork(view)) return signInSocially(call, view);
  const { email = "", password = "", firstName = "", lastName = "" } = bodyOf<Form>(call);
  const guest = findGuest(call.world, email);
  if (view !== "sign-up") {
    if (guest && passwordMatches(guest, password)) {
      return grantCode(call, { guestId: guest.id, newUser: false });
    }
    return signInPage(call, "This e-mail and password don't belong together.");
  }
  if (guest) return signUpPage(call, "There is an account with this e-mail already.");
  if (!/^\S+@\S+\.\S+$/.test(email) || password.length < 8 || !firstName || !lastName) {
    return signUpPage(call, "Please fill in every field; the password needs 8 characters.");
  }
  const added = addGuest(call.world, { login: email, password, firstName, lastName });
  return grantCode(call, { guestId: added.id, newUser: true });
}

/** Signs in with a social account. Creates a guest if the account's e-mail is unknown. */
function signInSocially(call: Call, network: Network) {
  const account = pickedAccount(call);
  if (!account) return accountPage(call, network);
  const known = findGuest(call.world, account.email);
  const { email: login, firstName, lastName } = account;
  const guest =
    known ?? addGuest(call.world, { login, password: nextSecret(call.world), firstName, lastName });
  const link = linkOf(network, account);
  if (!guest.socialAccounts.includes(link)) guest.socialAccounts.push(link);
  return grantCode(call, { guestId: guest.id, newUser: !known, idp: `${network}.com` });
}

function grantCode(call: Call, signIn: SignIn) {
  const { client_id: clientId, redirect_uri: redirectUri, code_challenge: challenge } = call.query;
  const code = nextSecret(call.world);
  const expires = call.world.clock.now() + FIVE_MINUTES;
  call.world.signIns.codes.set(code, { ...signIn, clientId, redirectUri, challenge, expires });
  return sendBack(call, { code });
}

/** The group's identity provider: OAuth 2.0 with authorization codes and PKCE. */
export const identityRoutes: Routes = {
  "GET /identity/signin/oauth2/v2.0/authorize": fromClient(showPage),
  "POST /identity/signin/oauth2/v2.0/authorize": fromClient(submitPage),
  "POST /identity/signin/oauth2/v2.0/token": issueTokens,
};
