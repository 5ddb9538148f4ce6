import { bodyOf, type Call } from "../frame/call";
import { apiFailure } from "../frame/http";
import type { Routes } from "../frame/router";
import { nextSecret } from "../world/guests";
import { isNetwork, type Network, socialAccounts } from "../world/social-accounts";
import { viewAddress } from "./identity-pages";
import { pageOf } from "./page";
import { fromOwnApp, sendBack } from "./return-address";

const titles = { google: "Google", facebook: "Facebook", apple: "Apple" };

/** Returns the account that the guest has picked on the page. */
export const pickedAccount = (call: Call) =>
  socialAccounts.find(({ id }) => id === bodyOf<{ account: string }>(call).account);

/** Replaces a social network's sign-in page. The guest picks one of the sample accounts. */
export function accountPage(call: Call, network: Network) {
  const people = socialAccounts.map(
    ({ id, firstName, lastName, email }) =>
      `<button class="plain person" name="account" value="${id}"><span>${firstName} ${lastName}<small>${email}</small></span></button>`,
  );
  const content = `<p>Who is it? These are made-up accounts to try things out.</p>
<form method="post" action="${viewAddress(call, network)}">${people.join("")}</form>
<p class="note"><a href="${viewAddress(call, "cancel")}">Back to the app</a></p>`;
  return pageOf(call.session.brand, `Continue with ${titles[network]}`, content);
}

const networkOf = ({ params }: Call) => (isNetwork(params.network) ? params.network : "google");

/** Redirects to the app with a token and the account's details. */
function signIn(call: Call) {
  const account = pickedAccount(call);
  if (!account) return accountPage(call, networkOf(call));
  const token = nextSecret(call.world);
  call.world.signIns.socialTokens.set(token, account);
  const { id, email, firstName, lastName } = account;
  return sendBack(call, {
    access_token: token,
    user: id,
    email,
    given_name: firstName,
    family_name: lastName,
  });
}

const accountOf = ({ query, world }: Call) =>
  world.signIns.socialTokens.get(query.access_token ?? "");

const unknownToken = () => apiFailure(401, "INVALID_TOKEN", "This token isn't valid.");

export const socialRoutes: Routes = {
  "GET /social/{network}": fromOwnApp((call) =>
    call.query.view === "cancel"
      ? sendBack(call, { error: "access_denied" })
      : accountPage(call, networkOf(call)),
  ),
  "POST /social/{network}": fromOwnApp(signIn),

  "GET FACEBOOK_USER_INFO_API": (call) => {
    const account = accountOf(call);
    if (!account) return unknownToken();
    const { id, email, firstName, lastName } = account;
    const url = `${call.origin}/indicators/${firstName.toLowerCase()}.svg`;
    return { id, email, name: `${firstName} ${lastName}`, picture: { data: { url } } };
  },
  "GET GOOGLE_USER_INFO_API": (call) => {
    const account = accountOf(call);
    if (!account) return unknownToken();
    const { id, email, firstName: given_name, lastName: family_name } = account;
    const picture = `${call.origin}/indicators/${given_name.toLowerCase()}.svg`;
    return { id, email, given_name, family_name, picture };
  },
};
