import type { Call } from "../frame/call";
import { redirect } from "../frame/http";
import { pageOf } from "./page";

/** True for the URL schemes of the apps, and for this server and localhost. */
function isOwnAddress(address: string | undefined, { origin }: Call) {
  if (!address || !URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  const hosts = ["localhost", "127.0.0.1", new URL(origin).hostname];
  return /^vornix-\w+:$/.test(protocol) || (/^https?:$/.test(protocol) && hosts.includes(hostname));
}

/** Rejects requests whose `redirect_uri` doesn't belong to the app. */
export const fromOwnApp = (handler: (call: Call) => unknown) => (call: Call) => {
  if (isOwnAddress(call.query.redirect_uri, call)) return handler(call);
  const text = "<p>This app isn't known here. Please go back and try again.</p>";
  return pageOf(call.session.brand, "We can't sign you in", text, 400);
};

/** Redirects the guest to the app, with the result in the query. */
export function sendBack({ query }: Call, response: Record<string, string>) {
  const address = new URL(query.redirect_uri);
  if (query.state) address.searchParams.set("state", query.state);
  for (const [name, value] of Object.entries(response)) address.searchParams.set(name, value);
  return redirect(address.href);
}
