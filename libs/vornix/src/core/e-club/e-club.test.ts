import { beforeEach, describe, expect, it } from "vitest";
import { openTestApp } from "../testing/test-app";
import { JoinEclubModel } from "./join-eclub-model";

it.each([
  ["too many digits", "328011234", "32801"],
  ["a leading zero", "02134", "02134"],
  ["a blank", "K1A 0B1", "K1A0B1"],
  ["too many letters", "ABCDEFGHIJ", "ABCDEFG"],
  ["a hyphen", "3280-1", "10001"],
])("cleans up a zip code with %s", (_, typed, kept) => {
  const form = new JoinEclubModel();
  form.zipCode = "10001";
  form.zipCode = typed;
  expect(form.zipCode).toBe(kept);
});

it("has an error message for each invalid field", () => {
  const form = new JoinEclubModel();
  const mandatory = "This field is mandatory";
  const all = { firstName: mandatory, lastName: mandatory, email: mandatory, zipCode: mandatory };
  expect(form.errors).toEqual(all);
  Object.assign(form, { firstName: " J ", lastName: " Jo ", email: "jo", zipCode: "1234" });
  expect(form.errors).toEqual({
    firstName: "Minimum 2 characters required",
    email: "Valid email required",
    zipCode: "Valid zipcode required",
  });
  expect([form.isValid, form.isUnsubValid]).toEqual([false, false]);
});

describe("the eClub", () => {
  let app: ReturnType<typeof openTestApp>;
  const user = () => app.root.user;
  const sent = () => app.sandbox.calls.to("JOIN_ECLUB").at(-1)?.body;
  const fill = () =>
    Object.assign(user().joinEclubModel, {
      firstName: "Jo",
      lastName: "Hill",
      email: "jo@example.com",
      zipCode: "02134",
      dob: "07/04/1985",
    });

  beforeEach(async () => {
    app = openTestApp();
    await app.root.init();
  });

  it("is joined when a valid form is submitted", async () => {
    user().handleEclubSignupCTAPress();
    expect(user().joinEclubModel.isSubmitClicked).toBe(1);
    fill();
    user().handleEclubSignupCTAPress();
    expect(user().joinEclubModel.isSubmitClicked).toBe(0);
    await user().performJoinEclub();
    expect(sent()).toEqual({
      signUpSource: "pq_web_join_eclub_page",
      subscriptionStatus: "P",
      userInfo: {
        firstName: "Jo",
        lastName: "Hill",
        email: "jo@example.com",
        address: { postalCode: "02134" },
        dobMonth: 7,
        dobDay: 4,
        dobYear: 1985,
      },
    });
    expect(app.phone.events.map(({ name }) => name)).toContain("Form Submit");

    // Later presses are ignored while the next page loads.
    user().handleEclubSignupCTAPress();
    await user().performUnsubscribe();
    expect(app.sandbox.calls.to("JOIN_ECLUB")).toHaveLength(2);
  });

  it("fills in a signed-in guest's data only where the form is empty", async () => {
    user().joinEclubModel.email = "work@example.com";
    user().populateJoinEclubModel();
    expect(user().joinEclubModel.firstName).toBe("");
    app.mockSignIn("ana@example.com");
    await user().doLogin();
    user().populateJoinEclubModel();
    expect(user().joinEclubModel).toMatchObject({ firstName: "Ana", email: "work@example.com" });
  });

  it.each([
    ["EC402", "text.eclub", "Great news!"],
    ["EC500", "No luck", "Unexpected Error"],
  ])("shows a dialog if the service rejects with code %s", async (code, message, title) => {
    app.sandbox.faults.add({ effect: "refused", endpoint: "JOIN_ECLUB", code, message });
    fill();
    await user().performJoinEclub();
    expect(app.root.appMessages.title).toBe(title);
  });

  it("is left by e-mail address", async () => {
    user().joinEclubModel.unsubEmail = "jo@example.com";
    await Promise.all([user().performUnsubscribe(), user().performUnsubscribe()]);
    expect(app.sandbox.calls.to("JOIN_ECLUB")).toHaveLength(1);
    expect(sent()).toMatchObject({
      subscriptionStatus: "U",
      userInfo: { email: "jo@example.com" },
    });
    expect(user().joinEclubModel.hasUnsubscribedSuccessfully).toBe(true);
  });

  it("is joined with a new account's birthday, restaurant and clubs", async () => {
    Object.assign(user().signUpModel, {
      dob: new Date(1985, 6, 4),
      restaurantDetails: { ...user().signUpModel.restaurantDetails, restaurantNum: "1003" },
      eClubSubscriptions: ["general-mallow-logo"],
    });
    app.mockSignIn("ana@example.com");
    await user().doLogin(true);
    await user().performSocialLoginJoinEClub();
    expect(sent()).toMatchObject({
      secondarySubscriptions: ["general-mallow-logo"],
      userInfo: {
        dobMonth: 7,
        dobDay: 4,
        dobYear: 1985,
        preferredRestaurant: 1003,
        email: "ana@example.com",
      },
    });

    app.sandbox.faults.add({ effect: "refused", endpoint: "JOIN_ECLUB" });
    await user().performSocialLoginJoinEClub();
    expect(app.root.appMessages.showErrorDialog).toBe(false);
  });

  it("shows an error if a new account's data can't be sent, and doesn't reject", async () => {
    user().signUpModel.dob = 19850704 as never;
    await user().performSocialLoginJoinEClub();
    const { title, subTitles } = app.root.appMessages;
    expect([title, subTitles]).toEqual(["Unexpected Error", ["Unable to Join the EClub"]]);
  });
});
