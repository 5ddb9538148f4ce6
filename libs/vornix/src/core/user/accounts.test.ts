/*
 * Tests the ways into a guest's account: a password, a new account and a social account. Each test
 * opens its own app with a sandbox as the server and a phone in memory. It then checks the outcome
 * from several sides: the user store, the sandbox's guests and calls, and the texts and events on
 * the phone. The sandbox knows Leo and Ana from the start, while Mia exists only once a test
 * creates her.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { SocialMediaType } from "vornix/api/types/user-types";
import { addGuest, findGuest } from "../../../../../sandbox/world/guests";
import { openTestApp } from "../testing/test-app";

let app: ReturnType<typeof openTestApp>;
/**
 * Looks up the root at each call, because `app.restart` puts a new one in its place.
 */
const user = () => app.root.user;
/**
 * Null if nothing is saved, since the fallback text parses to null.
 */
const savedCredentials = () => JSON.parse(app.phone.texts.secure.get("APP_CRDS") ?? "null");
const minutesAgo = (...minutes: number[]) => minutes.map((each) => Date.now() - each * 60_000);

beforeEach(async () => {
  app = openTestApp();
  await app.root.init();
});

describe("the in-app sign-in", () => {
  // The sign-in takes no arguments but reads the form's model, so the fields have to be filled
  // first.
  const signIn = (email: string, password: string) => {
    Object.assign(user().loginModal, { email, password });
    return user().loginAndGetUserProfile();
  };

  it("loads the guest and saves the credentials for the next time", async () => {
    await signIn("Leo@Example.com", "Welcome1!");
    await vi.waitFor(() => expect(user().isAuthenticated).toBe(true));
    expect(user().userProfile?.firstName).toBe("Leo");
    expect(savedCredentials()).toEqual({ password: "Welcome1!", username: "leo@example.com" });

    // Empties the form, so that the second sign-in can't take the password from there.
    user().loginModal.reset();
    await user().refreshSession();
    // One success comes from the form and one from the refresh; failed calls don't count.
    expect(app.sandbox.calls.to("LOGIN").filter(({ succeeded }) => succeeded)).toHaveLength(2);
  });

  it("saves no password without a secure store", async () => {
    app.phone.platform.isSecureStoreAvailable = async () => false;
    await signIn("leo@example.com", "Welcome1!");
    await vi.waitFor(() => expect(user().isAuthenticated).toBe(true));
    expect(savedCredentials()).toBeNull();
  });

  // The times are computed when the file loads, so they are slightly older once a test runs. That
  // is why 9.9 and 19 stay a little below the limits of 10 and 20 minutes. The first case sits
  // just under both limits, with four failures within ten minutes and nine within twenty.
  it.each([
    ["few", minutesAgo(1, 2, 3, 4, 11, 12, 13, 14, 15), true],
    ["five within ten minutes", minutesAgo(1, 2, 3, 4, 9.9), false],
    ["ten within twenty", minutesAgo(1, 2, 3, 4, 11, 12, 13, 14, 15, 19), false],
    ["old ones", minutesAgo(...Array(12).fill(21)), true],
  ])("is blocked only after too many wrong passwords: %s", async (_, times, allowed) => {
    app.phone.texts.secure.set("LOGIN_FAILURE_ATTEMPTS", JSON.stringify(times));
    const outcome = signIn("leo@example.com", "wrong");
    // An allowed attempt reaches the server and fails there with 400. A blocked one fails on the
    // phone, before any call.
    await expect(outcome).rejects.toThrow(allowed ? /status code 400/ : /Unable to perform/);
    expect(app.sandbox.calls.to("LOGIN")).toHaveLength(allowed ? 1 : 0);
    const kept = JSON.parse(app.phone.texts.secure.get("LOGIN_FAILURE_ATTEMPTS") ?? "");
    // Failures older than twenty minutes are dropped, and an allowed attempt adds its own, as
    // `+allowed` is 1 or 0. The four cases keep 9 + 1, 5 + 0, 10 + 0 and 0 + 1 entries.
    expect(kept).toHaveLength(times.filter((time) => time > minutesAgo(20)[0]).length + +allowed);
  });
});

describe("a new account", () => {
  // `Object.assign` replaces `restaurantDetails` as a whole, so the spread keeps the fields that
  // the form doesn't set here.
  const fillForm = (email: string) =>
    Object.assign(user().signUpModel, {
      firstName: "Mia",
      lastName: "Stone",
      email,
      password: "Secret12!",
      phoneNumber: "4075550100",
      dob: "03/15/1990",
      restaurantDetails: {
        ...user().signUpModel.restaurantDetails,
        restaurantZipCode: "32801-1234",
        restaurantId: "1001",
      },
    });
  const sentEvent = () =>
    app.phone.events.find(({ name }) => name === "CreateAccountComplete")?.data;

  it("is created once from the form, which is then cleared", async () => {
    fillForm("Mia@Example.com");
    // Both calls run at once, as after a double tap, and both have to resolve.
    await Promise.all([user().signUpAndGetUserProfile(), user().signUpAndGetUserProfile()]);
    const guest = findGuest(app.sandbox.world, "mia@example.com");
    // The form's date has the month first: "03/15/1990" is the 15th of March.
    expect(guest?.birthday).toEqual({ day: 15, month: 3, year: 1990 });
    await vi.waitFor(() => expect(user().userProfile?.firstName).toBe("Mia"));
    expect(user().signUpModel.email).toBe("");
    expect(savedCredentials().username).toBe("mia@example.com");
    // The event gets only the first five digits of "32801-1234", and the year alone from the date
    // of birth.
    expect(sentEvent()).toMatchObject({ zipCode: "32801", birthYear: "1990" });
  });

  it("counts as created even if its profile can't be loaded", async () => {
    // Only the profile's endpoint fails, so the account itself can still be created.
    app.sandbox.faults.add({ effect: "refused", endpoint: "PROFILE" });
    fillForm("mia@example.com");
    await user().signUpAndGetUserProfile();
    expect(user().isAuthenticated).toBe(true);
  });

  it("is rejected for a known e-mail, and the form keeps its data", async () => {
    fillForm("Ana@example.com");
    await expect(user().signUpAndGetUserProfile()).rejects.toThrow(
      "A user already exists with the login Ana@example.com",
    );
    // The guest can correct the e-mail without typing the rest again.
    expect(user().signUpModel.firstName).toBe("Mia");
    expect(sentEvent()).toBeUndefined();
    expect(savedCredentials()).toBeNull();
  });
});

describe("social accounts", () => {
  // The spaces around the names are there to check that the form receives them trimmed.
  const apple = {
    user: "apple-1",
    email: "mia@example.com",
    fullName: { givenName: " Mia", familyName: "Stone " },
  };

  it("fill in the sign-up form if the guest has no account", async () => {
    // The caller still gets the server's refusal; the filled form is a side effect of the failed
    // sign-in.
    const refusal = { response: { data: { profileStatus: "The account is not registered" } } };
    await expect(user().performAppleSignIn(apple)).rejects.toMatchObject(refusal);
    const { firstName, lastName, email, socialLinkData } = user().signUpModel;
    expect([firstName, lastName, email]).toEqual(["Mia", "Stone", "mia@example.com"]);
    expect(socialLinkData).toEqual({ email, mediaType: "apple", socialUID: "apple-1" });
  });

  it("sign in again without an e-mail, but never as the phone's previous guest", async () => {
    addGuest(app.sandbox.world, {
      login: "mia@example.com",
      password: "Secret12!",
      socialAccounts: ["apple:apple-1"],
    });
    await user().performAppleSignIn(apple);
    await app.restart();
    // The e-mail may stay in local storage, but the account's id may not: it serves as the
    // password, as the saved credentials below show.
    const keptInTheClear = app.phone.texts.local.get("LOGIN_INFO");
    expect(keptInTheClear).toContain("mia@example.com");
    expect(keptInTheClear).not.toContain("apple-1");
    // Now only the id is given, so the e-mail has to come from what the phone remembered before
    // the restart.
    await user().performAppleSignIn({ user: "apple-1" });
    expect(savedCredentials()).toEqual({
      password: "apple-1",
      username: "mia@example.com",
      socialMediaType: "apple",
    });
    // An unknown id must fail instead of falling back on the remembered e-mail, which belongs to
    // "apple-1".
    await expect(user().performAppleSignIn({ user: "apple-2" })).rejects.toThrow();
    expect(user().loginModal.socialUID).toBe("apple-2");
  });

  it("are linked to the guest's own account", async () => {
    // Linking needs both halves: the password proves the guest's own account, and the id names the
    // social one.
    Object.assign(user().loginModal, {
      email: "leo@example.com",
      password: "Welcome1!",
      socialUID: "google-7",
      socialMediaType: SocialMediaType.GOOGLEPLUS,
    });
    await user().socialLink();
    expect(findGuest(app.sandbox.world, "leo@example.com")?.socialAccounts).toEqual([
      "googleplus:google-7",
    ]);
    // From now on the social id is saved in place of "Welcome1!".
    expect(savedCredentials().password).toBe("google-7");
  });

  it("aren't linked with a wrong password, and a dialog says so", async () => {
    Object.assign(user().loginModal, { email: "leo@example.com", password: "wrong" });
    const message = "This combination of user name and password is invalid.";
    await expect(user().socialLink()).rejects.toThrow(message);
    // Compares the whole list, so a second dialog for the same failure would break the test.
    expect(app.root.appMessages.subTitles).toEqual([message]);
  });
});
