/*
 * Checks the sign-up and profile forms from the outside: each test assigns fields as a screen
 * would and then reads `errors` or the field itself. Both models derive their messages from the
 * current values, so no test submits or validates first. The tests also cover phone numbers that
 * are reformatted on assignment, a restaurant record flattened into strings, club names parsed
 * from a setting, and what a reset clears or keeps. A new model is built in each test, so no
 * values carry over between them.
 */
import { expect, test } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { createMemoryPlatform } from "../testing/memory-platform";
import { SignUpModel } from "./sign-up-model";
import { UserProfileModel } from "./user-profile-model";

const mandatory = "This field is mandatory";
const invalidEmail = "Please enter a valid email";

/**
 * The number and the zip code are numeric, and the second street line, the city and the country
 * are absent, so that the conversion to strings and the empty defaults both show.
 */
const restaurant = {
  restaurantName: "Harbour",
  restaurantNumber: 1003,
  atgRestaurantId: "r1003",
  contactDetail: { address: { street1: "1 Quay", stateName: "Florida", zipCode: 33101 } },
};

/**
 * Holds just the concept code and the settings; the cast stands in for the rest of
 * `AppAttributes`.
 */
const attributes = (conceptCode: string, configs: Record<string, string> = {}) =>
  ({ currentConceptCode: conceptCode, concept: { conceptCode }, configs }) as AppAttributes;

test("A new account needs six fields", () => {
  const form = new SignUpModel();
  expect(form.errors).toEqual({
    firstName: mandatory,
    lastName: mandatory,
    email: mandatory,
    password: mandatory,
    phoneNumber: mandatory,
    restaurantZipCode: mandatory,
  });

  form.firstName = "A";
  // One character over the maximum of 32.
  form.lastName = "B".repeat(33);
  form.email = "abc";
  // Nine digits: the middle group has two instead of three, so the pattern fails despite the
  // correct separators.
  form.phoneNumber = "(555) 12-4567";
  form.restaurantZipCode = "33101";
  // The zip code's key is gone now that it has a value, while the untouched password keeps its
  // message.
  expect(form.errors).toEqual({
    firstName: "Min. 2 characters required",
    lastName: "Max. characters allowed are 32",
    email: invalidEmail,
    password: mandatory,
    phoneNumber: "Phone number is not valid",
  });

  Object.assign(form, { firstName: "Al", lastName: "B".repeat(32), email: "al@korvel.com" });
  Object.assign(form, { password: "secret", phoneNumber: "" });
  // Ten bare digits are assigned, but the field reads back with its separators.
  form.phoneNumber = "5551234567";
  expect(form.phoneNumber).toBe("(555) 123-4567");
  expect(form.isValid).toBe(true);
});

test("The sign-up form copies the preferred restaurant's record, and a reset clears the form", () => {
  const { platform, openedRoutes } = createMemoryPlatform();
  const form = new SignUpModel(platform);
  form.setPreferredLocationDetails(restaurant);
  // 1003 and 33101 come back as text, and the parts that the record lacks come back as empty
  // strings rather than undefined.
  expect(form.restaurantDetails).toEqual({
    restaurantName: "Harbour",
    restaurantAddressLineOne: "1 Quay",
    restaurantAddressLineTwo: "",
    restaurantCity: "",
    restaurantState: "Florida",
    restaurantZipCode: "33101",
    restaurantCountry: "",
    restaurantId: "r1003",
    restaurantNum: "1003",
  });

  // These values differ from the ones expected after the reset, so a reset that skipped one of
  // them would fail below. Note that the offers return to true, not to false.
  form.subscribeToOffers = false;
  form.eClubSubscriptions = ["general-mallow-logo"];
  form.setErrorsYPosition("email", 120);
  form.resetValues();
  expect(form.restaurantDetails.restaurantNum).toBe("");
  expect(form.subscribeToOffers).toBe(true);
  expect(form.eClubSubscriptions).toEqual([]);
  expect(form.errorsYPosition).toEqual({});

  form.navigateToPreferredLocationForMobileApp(() => {});
  // `toMatchObject` ignores further properties of the route, but the array's length must match:
  // one call opens exactly one route.
  expect(openedRoutes).toMatchObject([{ path: "/PreferredLocation" }]);
});

test("The profile forms have an error message for each invalid field", () => {
  const profile = new UserProfileModel();
  // An empty phone number breaks both the required rule and the pattern, and the pattern's message
  // is the one reported. The two confirmations equal their empty counterparts, so they fail for
  // being empty, not for a mismatch.
  expect(profile.errors).toEqual({
    updatedUserFirstName: mandatory,
    userLastName: mandatory,
    updatedUserMobileNumber: "Phone number is not valid",
    newUserEmailAddress: invalidEmail,
    confirmNewUserEmailAddress: invalidEmail,
    userNewPassword: "Please enter a value",
    userConfirmPassword: "Please enter a value",
    resetPasswordEmailAddress: invalidEmail,
    resetPasswordNewPassword: "Please enter a value",
    resetPasswordConfirmNewPassword: "Please enter a value",
  });

  profile.newUserEmailAddress = "al@korvel.com";
  profile.userNewPassword = "secret";
  // The confirmation is still empty, so it is both missing and different; the mismatch is what the
  // guest reads.
  expect(profile.errors.confirmNewUserEmailAddress).toBe("Emails don't match");
  expect(profile.errors.userConfirmPassword).toBe(
    "New Password and Confirm Password should be same.",
  );
  profile.confirmNewUserEmailAddress = "al@korvel.com";
  expect(profile.errors).not.toHaveProperty("confirmNewUserEmailAddress");
});

test.each([
  ["PQ", "(555) 123-4567"],
  ["MQ", "(555)123-4567"],
])("The brand %s formats phone numbers as %s while they are typed", (brand, number) => {
  const profile = new UserProfileModel();
  profile.setAppAttributes(attributes(brand));
  // Each `+=` reads the formatted number and assigns it with one more digit, so the formatter must
  // cope with its own separators.
  for (const digit of "5551234567") profile.updatedUserMobileNumber += digit;
  expect(profile.updatedUserMobileNumber).toBe(number);
  // The pattern makes the separator after the area code optional, so both brands' formats pass.
  expect(profile.errors).not.toHaveProperty("updatedUserMobileNumber");
});

test("Other brands' clubs come from the settings", () => {
  const profile = new UserProfileModel();
  expect(profile.secondarySignupSources).toEqual([]);
  // A setting without a name between its quotes must give an empty list, not a club with an empty
  // name.
  for (const setting of ["", ' ""']) {
    profile.setAppAttributes(attributes("PQ", { "orderconf-secondary-signup": setting }));
    expect(profile.secondarySignupSources).toEqual([]);
  }
  // The three entries have double, single and no quotes. The quotes don't reach `clubName`, and an
  // unrecognised club is kept without an image.
  const setting = `"general-mallow-logo",'general-quarr-logo',other`;
  profile.setAppAttributes(attributes("PQ", { "orderconf-secondary-signup": setting }));
  expect(profile.secondarySignupSources).toEqual([
    { clubName: "general-mallow-logo", imageName: "mallow-club" },
    { clubName: "general-quarr-logo", imageName: "quarr-club" },
    { clubName: "other" },
  ]);
});

test("A reset clears the edit form and keeps other screens' values", () => {
  const profile = new UserProfileModel();
  profile.updatedUserMobileNumber = "555";
  profile.setInputErrorMsg("Refused");
  profile.setSuiteSynced("true");
  // Progress and the sync flag are set beside the edit form's values to show that the reset tells
  // them apart.
  profile.setModalProgress({ isEditing: true, isConfirming: true, isCompleted: false });
  profile.resetValues();
  expect(profile.updatedUserMobileNumber).toBe("");
  expect(profile.inputErrorMsg).toBeNull();
  expect(profile.isSuiteSynced).toBe("true");
  expect(profile.modalProgress.isConfirming).toBe(true);
});
