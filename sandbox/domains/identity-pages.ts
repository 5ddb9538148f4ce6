import { escapeHtml } from "vornix/foundation/escape-html";
import { bodyOf, type Call } from "../frame/call";
import { pageOf } from "./page";

/** Returns the URL of a view, such as "sign-up", with the current page's other parameters. */
export const viewAddress = ({ query }: Call, view: string) =>
  escapeHtml(`?${new URLSearchParams({ ...query, view })}`);

const field = (call: Call, label: string, name: string, attributes: string) => {
  const value = escapeHtml(bodyOf<Record<string, string>>(call)[name]);
  return `<label>${label}<input name="${name}" ${attributes} value="${value}" required></label>`;
};

const passwordField = (attributes: string) =>
  `<label>Password<input name="password" type="password" ${attributes} required></label>`;

const alertOf = (message: string | undefined) => (message ? `<p role="alert">${message}</p>` : "");

const otherWays = (call: Call) => `
<p class="or">or</p>
<a class="button plain" href="${viewAddress(call, "google")}">Continue with Google</a>
<a class="button plain" href="${viewAddress(call, "facebook")}">Continue with Facebook</a>
<a class="button plain" href="${viewAddress(call, "apple")}">Continue with Apple</a>
<p class="note"><a href="${viewAddress(call, "cancel")}">Back to the app</a></p>`;

const email = 'type="email" autocomplete="username" maxlength="64"';

export const signInPage = (call: Call, problem?: string) =>
  pageOf(
    call.session.brand,
    "Sign in",
    `<p>New here? <a href="${viewAddress(call, "sign-up")}">Create an account</a></p>
${alertOf(problem)}
<form method="post" action="${viewAddress(call, "sign-in")}">
${field(call, "E-mail", "email", email)}
${passwordField('autocomplete="current-password"')}
<button>Sign in</button>
</form>
${otherWays(call)}
<p class="note">To try it out: ana@example.com with the password Welcome1!</p>`,
  );

export const signUpPage = (call: Call, problem?: string) =>
  pageOf(
    call.session.brand,
    "Create an account",
    `<p>Have one already? <a href="${viewAddress(call, "sign-in")}">Sign in</a></p>
${alertOf(problem)}
<form method="post" action="${viewAddress(call, "sign-up")}">
${field(call, "First name", "firstName", 'autocomplete="given-name" maxlength="32"')}
${field(call, "Last name", "lastName", 'autocomplete="family-name" maxlength="32"')}
${field(call, "E-mail", "email", email)}
${passwordField('autocomplete="new-password" minlength="8"')}
<button>Create account</button>
</form>
${otherWays(call)}`,
  );
