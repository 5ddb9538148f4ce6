import { createHash, randomBytes } from "node:crypto";
import { expect, it } from "vitest";
import { createInstance } from "vornix/api/api-services";
import { createMessageEncryption } from "vornix/api/encryption/message-encryption";
import { createSandbox } from "../sandbox";

const address = "/identity/signin/oauth2/v2.0";
const verifier = "a-long-text-that-only-the-app-knows";
const ask = {
  client_id: "vornix-app",
  response_type: "code",
  redirect_uri: "vornix-pq://auth",
  state: "s1",
  code_challenge: createHash("sha256").update(verifier).digest("base64url"),
  code_challenge_method: "S256",
};

const visit = () => {
  const { fetch } = createSandbox({ now: "2026-05-01T16:00:00Z" }).connect();
  const send = (path: string, form: Record<string, string>) =>
    fetch(path, { method: "POST", body: new URLSearchParams(form) });
  return {
    fetch,
    submit: (form: Record<string, string>, more: Record<string, string> = {}) =>
      send(`${address}/authorize?${new URLSearchParams({ ...ask, ...more })}`, form),
    exchange: async (form: Record<string, string>) =>
      (await send(`${address}/token`, { client_id: "vornix-app", ...form })).json(),
  };
};

const ana = { email: "ana@example.com", password: "Welcome1!" };
const sentTo = (response: Response) => new URL(response.headers.get("location") ?? "").searchParams;
const claimsOf = (token: string) => JSON.parse(atob(token.split(".")[1]));

it("a sign-in code works only once, and only for the app that requested it", async () => {
  const { fetch, submit, exchange } = visit();
  const signIn = async () => {
    const code = sentTo(await submit(ana)).get("code") ?? "";
    return { grant_type: "authorization_code", code, redirect_uri: "vornix-pq://auth" };
  };
  expect(await exchange({ ...(await signIn()), code_verifier: "a guess" })).toMatchObject({
    error: "invalid_grant",
  });

  const grant = { ...(await signIn()), code_verifier: verifier };
  const tokens = await exchange(grant);
  const profile = await fetch("/api/profile/details", {
    headers: { Authorization: `Bearer ${tokens.access_token}` },
  });
  expect(await profile.text()).toContain("Ortega");
  expect(await exchange(grant)).toMatchObject({ error: "invalid_grant" });

  const renewal = { grant_type: "refresh_token", refresh_token: tokens.refresh_token };
  expect(await exchange(renewal)).toHaveProperty("access_token");
  expect(await exchange(renewal)).toMatchObject({ error: "invalid_grant" });
});

it("the sign-up form rejects a known e-mail, and a social sign-in can create an account", async () => {
  const { submit, exchange } = visit();
  const finish = async (response: Response) => {
    const code = sentTo(response).get("code") ?? "";
    const grant = { grant_type: "authorization_code", code, redirect_uri: "vornix-pq://auth" };
    return claimsOf((await exchange({ ...grant, code_verifier: verifier })).id_token);
  };
  const form = {
    email: "Kim@example.com",
    password: "Secret12",
    firstName: "Kim",
    lastName: "Day",
  };
  const signUp = { showLoginPage: "false" };
  expect(await finish(await submit(form, signUp))).toMatchObject({ newUser: true });
  expect(await (await submit(form, signUp)).text()).toContain("There is an account");

  const social = await finish(await submit({ account: "840003" }, { view: "google" }));
  expect(social).toMatchObject({ newUser: true, isSocialLoginFlow: true, idp: "google.com" });
});

it("the sign-in page doesn't redirect to a foreign address, and escapes typed HTML", async () => {
  const { submit } = visit();
  const astray = await submit(ana, { redirect_uri: "https://elsewhere.example/" });
  expect([astray.status, astray.headers.get("location")]).toEqual([400, null]);
  const page = await submit({ email: '"><script>alert(1)</script>', password: "x" });
  expect(await page.text()).not.toContain("<script>");
});

it("a login with an encrypted password succeeds", async () => {
  const sandbox = createSandbox();
  const services = createInstance();
  const device = sandbox.connect();
  device.attach(services);
  const { RSAPublicKey } = await (await device.fetch("/sandbox/keys")).json();
  services.Config.setMessageEncryptionUtil(createMessageEncryption(randomBytes));
  services.Config.setMessageEncryptionOpts({ RSAPublicKey, PEM: "", privateKey: "" });
  const profile = await services.User.loginAndGetUserProfile(ana.email, ana.password);
  expect(profile).toMatchObject({ firstName: "Ana" });
  expect(sandbox.calls.to("LOGIN")[0].headers["content-type"]).toBe("application/xml");
});
