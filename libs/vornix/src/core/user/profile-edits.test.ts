import { beforeEach, describe, expect, it, vi } from "vitest";
import type { EndpointKey } from "vornix/api/endpoints";
import { findGuest, issueToken, passwordMatches } from "../../../../../sandbox/world/guests";
import { ActiveInputField } from "../account/active-input-field";
import { openTestApp } from "../testing/test-app";

let app: ReturnType<typeof openTestApp>;
const user = () => app.root.user;
const ana = () => findGuest(app.sandbox.world, "ana@example.com");
const fill = (fields: object) => Object.assign(user().userProfileModel, fields);

beforeEach(async () => {
  app = openTestApp();
  app.mockSignIn("ana@example.com");
  await app.root.init();
  await user().doLogin();
});

describe("a change of the profile", () => {
  it("changing one name keeps the other, shows at once and is stored on the phone", async () => {
    // Keyboards may add a blank after a word.
    fill({ updatedUserFirstName: "Anna " });
    await user().updateName();
    expect(ana()).toMatchObject({ firstName: "Anna", lastName: "Ortega" });
    expect(user().userProfile?.firstName).toBe("Anna");
    await vi.waitFor(() => expect(app.phone.texts.local.get("USER_PROFILE")).toContain("Anna"));
    expect(user().userProfileModel.updatedUserFirstName).toBe("");
  });

  it("keeps an earlier one whose response is late, and doesn't clear the next form", async () => {
    app.sandbox.faults.add({ effect: "late", delay: 30, endpoint: "EDIT_PROFILE_NAME", times: 1 });
    fill({ updatedUserFirstName: "Anna" });
    const first = user().updateName();
    user().userProfileModel.resetValues();
    fill({ userLastName: "Ortiz" });
    const second = user().updateName();
    user().userProfileModel.resetValues();
    fill({ updatedUserMobileNumber: "407" });
    await Promise.all([first, second]);
    expect(user().userProfile).toMatchObject({ firstName: "Anna", lastName: "Ortiz" });
    expect(user().userProfileModel.updatedUserMobileNumber).toBe("407");
  });

  it("isn't undone by an earlier refresh that responds late", async () => {
    const delay = async (endpoint: EndpointKey, change: () => Promise<void>) => {
      app.sandbox.faults.add({ effect: "late", delay: 60, endpoint, times: 1 });
      const refresh = user().refreshCurrentUserProfile();
      await vi.waitFor(() => expect(app.sandbox.faults.list()).toEqual([]));
      await change();
      await refresh;
    };
    fill({ updatedUserFirstName: "Anna" });
    await delay("PROFILE", () => user().updateName());
    expect(user().userProfile?.firstName).toBe("Anna");
    expect(app.phone.texts.local.get("USER_PROFILE")).toContain("Anna");
    await delay("PROFILE_FAVORITE_LOCATIONS", () => user().updateFavoriteLocation("1005", "add"));
    expect(user().favoriteLocations).toHaveLength(3);
  });

  it("is sent after the guest signs in again, but not if another guest does", async () => {
    const { platform } = app.phone;
    const runOut = () =>
      vi.spyOn(platform, "trySilentAuthentication").mockRejectedValueOnce(new Error("expired"));
    runOut();
    fill({ updatedUserFirstName: "Anna" });
    await user().updateName();
    expect(ana()?.firstName).toBe("Anna");

    runOut();
    app.mockSignIn("leo@example.com");
    fill({ updatedUserFirstName: "Annabel" });
    await expect(user().updateName()).rejects.toMatchObject({ errors: [{ code: "UNAUTHORIZED" }] });
    expect([ana()?.firstName, findGuest(app.sandbox.world, "leo@example.com")?.firstName]).toEqual([
      "Anna",
      "Leo",
    ]);
  });

  it("saves the phone number, the birthday and the preferred restaurant", async () => {
    fill({ updatedUserMobileNumber: "4075550199" });
    await user().updatePhoneNumber();
    expect(ana()?.phone).toMatchObject({ phoneId: "p1", phoneNumber: "4075550199" });

    user().userProfileModel.setScheduledDOB(new Date(1990, 2, 5));
    await user().updateUserDob();
    expect(app.sandbox.calls.to("EDIT_PROFILE_DOB").at(-1)?.body).toEqual({
      dobYear: 1990,
      dobMonth: 3,
      dobDay: 5,
    });
    user().signUpModel.dob = "07/04/1985";
    await user().updateUserDob("SIGN_UP");
    expect(ana()?.birthday).toEqual({ day: 4, month: 7, year: 1985 });

    await user().updatePrefferedLocation("1003");
    expect(user().userProfileModel.preferredRestaurantDetails?.restaurantNumber).toBe(1003);
  });

  it("a refused change shows why, keeps the form's data, and rejects", async () => {
    fill({ newUserEmailAddress: "leo@example.com" });
    await expect(user().updateEmailAddress()).rejects.toBeDefined();
    expect(app.root.appMessages.subTitles).toEqual(["This e-mail is taken."]);
    expect(app.root.appMessages.dialogOptions?.okBtnText).toBe("Okay");
    expect(user().userProfileModel.newUserEmailAddress).toBe("leo@example.com");
    expect(user().userProfile?.login).toBe("ana@example.com");
  });

  it("a change that fails without a message names the field", async () => {
    app.sandbox.faults.add({ effect: "broken", as: "page", endpoint: "EDIT_PROFILE_NAME" });
    fill({ userLastName: "Ortiz" });
    await expect(user().updateName()).rejects.toBeDefined();
    expect(app.root.appMessages.subTitles).toEqual(["Unable to update your Last Name."]);
  });

  it("changing the password succeeds even if the phone can't save the credentials", async () => {
    app.phone.platform.saveInSecureStore = async () => {
      throw new Error("locked");
    };
    fill({ userNewPassword: "Another1!", userConfirmPassword: "Another1!" });
    await user().updateUserPassword();
    expect(app.root.appMessages.showErrorDialog).toBe(false);
    expect(user().userProfileModel.userNewPassword).toBe("");
  });

  it("is reported to analytics when its form opens", () => {
    user().userProfileModel.setActiveInputField(ActiveInputField.EMAIL);
    expect(app.phone.events.at(-1)?.name).toBe("change EMAIL | open modal");
  });
});

it("the link in the mail sets a new password, once", async () => {
  fill({ resetPasswordEmailAddress: "ana@example.com" });
  await user().resetPasswordRequest();
  const { link } = app.sandbox.world.mails[0];
  const { uid, fptoken } = Object.fromEntries(new URL(link ?? "", "http://x").searchParams);
  fill({ resetPasswordNewPassword: "Another1!", resetPasswordConfirmNewPassword: "Another1!" });
  await user().resetPassword(uid, fptoken);
  expect(JSON.parse(app.phone.texts.secure.get("APP_CRDS") ?? "")).toEqual({
    password: "Another1!",
    username: "ana@example.com",
  });

  const expired = "This link has expired. Please ask for a new one.";
  await expect(user().resetPassword(uid, fptoken)).rejects.toThrow(expired);
  expect(app.root.appMessages.subTitles).toEqual([expired]);
});

it("a password reset without a known e-mail address saves no credentials", async () => {
  const guest = ana();
  if (!guest) throw new Error("The sandbox has lost a guest");
  const key = issueToken(app.sandbox.world, guest);
  fill({ resetPasswordNewPassword: "Another1!", resetPasswordConfirmNewPassword: "Another1!" });
  await user().resetPassword(guest.id, key);
  expect(app.phone.texts.secure.get("APP_CRDS")).toBeUndefined();
  expect(passwordMatches(guest, "Another1!")).toBe(true);
});

it("changing favourites reloads the restaurant lists, even after a failure", async () => {
  const getUserLocations = vi.fn(async () => {});
  Object.assign(app.root, { restaurant: { getUserLocations, dispose: async () => {} } });
  const [{ restaurantNumber }] = user().favoriteLocations;
  await user().updateFavoriteLocation(restaurantNumber, "remove");
  expect(user().favoriteLocations).toHaveLength(1);

  const { faults } = app.sandbox;
  faults.add({ effect: "slow", delay: 10, endpoint: "ADD_RESTAURANT_TO_FAVORITES", times: 1 });
  faults.add({ effect: "late", delay: 30, endpoint: "PROFILE_FAVORITE_LOCATIONS", times: 1 });
  await Promise.all(["1005", "1006"].map((number) => user().updateFavoriteLocation(number, "add")));
  expect(user().favoriteLocations).toHaveLength(3);

  faults.add({ effect: "refused", endpoint: "REMOVE_RESTAURANT_FROM_FAVORITES" });
  await user().updateFavoriteLocation(restaurantNumber, "remove");
  expect(app.root.appMessages.title).toBe("REMOVE FAVORITE LOCATION");
  expect(getUserLocations).toHaveBeenCalledTimes(4);
});
