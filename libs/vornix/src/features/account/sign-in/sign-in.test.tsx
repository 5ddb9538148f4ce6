// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { openTestApp } from "vornix/core/testing/test-app";
import { StoreProvider } from "vornix/core/use-store";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { CreateAccount } from "./create-account";
import { Login } from "./log-in";
import type { SocialNetwork } from "./social-login";

afterEach(cleanup);

let app: ReturnType<typeof openTestApp>;
const goBack = vi.fn();
const replace = vi.fn();
/** The guest's e-mail address at the social network. */
let email = "";

beforeEach(async () => {
  vi.clearAllMocks();
  app = openTestApp({ platform: { goBack } });
  await app.root.init();
  app.root.onAppLayout({ width: 390, height: 844 });
});

const social = {
  networks: ["google", "apple", "facebook"] as SocialNetwork[],
  signInAt: async () => {
    const account = { id: email, email, firstName: "Mia", lastName: "Berg" };
    app.sandbox.world.signIns.socialTokens.set("token", account);
    return {
      accessToken: "token",
      user: email,
      email,
      fullName: { givenName: "Mia", familyName: "Berg" },
    };
  },
};

const draw = (widget: ReactNode) =>
  render(
    <StoreProvider store={app.root}>
      <OverlayHost>{widget}</OverlayHost>
    </StoreProvider>,
  );
const openLogin = () =>
  draw(
    <Login
      onBiometricAuth={vi.fn()}
      onForgotPassword={vi.fn()}
      replace={replace}
      social={social}
    />,
  );
const type = (label: string, text: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value: text } });
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

test('a rejected login shows an error, and pressing "Log In" twice sends one request', async () => {
  openLogin();
  type("Email", " ana@example.com ");
  type("Password", "wrong");
  press("Log In");
  await screen.findByText("This combination of user name and password is invalid.");
  screen.getByText("Please enter a valid email");
  expect(app.root.user.loginModal.password).toBe("");

  type("Email", "ana@example.com");
  type("Password", "Welcome1!");
  expect(screen.queryByText("This combination of user name and password is invalid.")).toBeNull();
  press("Log In");
  press("Log In");
  await vi.waitFor(() => expect(goBack).toHaveBeenCalledTimes(1));
  expect(app.sandbox.calls.to("LOGIN")).toHaveLength(2);
});

test.each([
  ["google", "leo@example.com", ["SocialLink", { socialAccountType: "Google" }]],
  ["facebook", "mia@example.com", ["CreateAccount"]],
  ["apple", "mia@example.com", ["CreateAccountForAppleSignin"]],
])("an unlinked account at %s (%s) opens %j", async (network, who, expected) => {
  email = who;
  openLogin();
  press(`${network} Sign-in`);
  await vi.waitFor(() => expect(replace).toHaveBeenCalledWith(...expected));
  expect(goBack).not.toHaveBeenCalled();
});

test("a new account needs all of its fields, and is created only once", async () => {
  const { user } = app.root;
  draw(<CreateAccount replace={replace} social={social} />);
  press("CREATE ACCOUNT");
  expect(await screen.findAllByText("This field is mandatory")).toHaveLength(6);
  expect(app.sandbox.calls.to("SIGNUP")).toEqual([]);

  type("First Name", " (Kim) ");
  expect(user.signUpModel.firstName).toBe("Kim ");
  type("Last Name", "Reyes");
  type("Email", "kim@example.com");
  type("Password", "Welcome1!");
  type("Mobile", "4075550123");
  user.signUpModel.setPreferredLocationDetails({
    restaurantNumber: "1001",
    contactDetail: { address: { zipCode: "32801" } },
  } as never);
  press("CREATE ACCOUNT");
  press("CREATE ACCOUNT");
  await vi.waitFor(() => expect(goBack).toHaveBeenCalledTimes(1));
  expect(app.sandbox.calls.to("SIGNUP")).toHaveLength(1);
});
