/*
 * Lets guests sign up, log in and out, reset a password, and edit their profile and favorite
 * restaurants. `session.guestId` records who is signed in: signing up, logging in and resetting a
 * password set it, and logging out clears it. Handlers wrapped in `signedIn` receive that guest
 * and change the object in place. The `editing` wrapper adds the reply to this, so its callbacks
 * only check the input and make the change.
 */
import type { ProfileRecord } from "vornix/api/types/user-types";
import { bodyOf, type Call } from "../frame/call";
import { apiFailure, commerceFault } from "../frame/http";
import type { Routes } from "../frame/router";
import {
  addGuest,
  findGuest,
  type Guest,
  issueToken,
  passwordMatches,
  setPassword,
} from "../world/guests";
import { findRestaurant } from "../world/restaurants";
import { recordOf } from "./restaurant-record";
import { guestOf, signedIn } from "./signed-in-guest";

/**
 * Builds the profile anew from the guest at each call, so it has to be called after a change to
 * show it. A guest without a phone gets an empty list, and a missing birthday leaves its three
 * fields undefined.
 */
function profileOf(call: Call, guest: Guest): ProfileRecord {
  // The number is looked up under the session's brand. If that finds nothing, the profile has no
  // preferred restaurant, though the guest keeps the stored number.
  const preferred = findRestaurant(call.session.brand, guest.preferredRestaurant);
  return {
    userId: guest.id,
    login: guest.login,
    firstName: guest.firstName,
    lastName: guest.lastName,
    suffix: guest.suffix,
    salutation: guest.salutation,
    defaultPhone: guest.phone,
    phones: guest.phone ? [guest.phone] : [],
    dobDay: guest.birthday?.day,
    dobMonth: guest.birthday?.month,
    dobYear: guest.birthday?.year,
    preferredRestaurant: preferred && recordOf(call, preferred),
    isMobilePayEnabled: true,
    guestDesignations: guest.hasWineLocker ? [{ name: "WineLockerHolder", value: "true" }] : [],
  };
}

/**
 * Changes the guest with the given function. Returns that function's error, or else the new
 * profile.
 */
const editing = <Body extends object>(
  change: (guest: Guest, body: Partial<Body>, call: Call) => unknown,
) =>
  signedIn((call, guest) => {
    // Whatever the callback returns, unless it is null or undefined, becomes the answer. A
    // callback must therefore return nothing on success, and has to check its input before it
    // changes the guest, because nothing is rolled back here.
    const refusal = change(guest, bodyOf<Body>(call), call);
    return refusal ?? { response: profileOf(call, guest) };
  });

const changePhone = editing<{
  phonenumber: string;
  phoneextension: string;
  phoneType: string;
}>((guest, { phonenumber = "", phoneextension, phoneType }, { world }) => {
  // Punctuation is dropped before the count: `(555) 010-1234` becomes `5550101234` and passes,
  // while the same number with a leading 1 has 11 digits and is refused. A missing number becomes
  // an empty string and is refused too.
  const phoneNumber = phonenumber.replace(/\D/g, "");
  if (phoneNumber.length !== 10) return apiFailure(400, "PRF410", "Enter a valid phone number.");
  // The phone is replaced as a whole but keeps its id. A new id is drawn only for a guest who has
  // had no phone.
  guest.phone = {
    phoneId: guest.phone?.phoneId ?? `p${world.nextId()}`,
    phoneNumber,
    phoneExt: phoneextension ?? "",
    phoneType: phoneType ?? "Mobile",
  };
});

/**
 * Favorites that the session's brand doesn't know are left out of the list, but they stay stored
 * with the guest.
 */
const favorites = signedIn((call, guest) => ({
  favoriteRestaurants: guest.favoriteRestaurants
    .map((number) => findRestaurant(call.session.brand, number))
    .filter((restaurant) => restaurant !== undefined)
    .map(({ number, id }) => ({
      restaurantNumber: String(number),
      atgRestaurantId: id,
      isFavorite: true,
    })),
}));

/** Adds a favorite restaurant. With `isDefault`, sets the preferred restaurant instead. */
const addFavorite = signedIn((call, guest) => {
  const { restaurantNum, isDefault } = bodyOf<{ restaurantNum: string; isDefault: boolean }>(call);
  const restaurant = findRestaurant(call.session.brand, restaurantNum);
  if (!restaurant) return apiFailure(400, "FAV401", "We can't find this restaurant.");
  // This branch returns before the favorites are touched, and its answer is the whole profile,
  // while adding a favorite answers with a plain status.
  if (isDefault) {
    guest.preferredRestaurant = restaurant.number;
    return { response: profileOf(call, guest) };
  }
  // Adding a favorite again leaves a single entry and still reports success.
  if (!guest.favoriteRestaurants.includes(restaurant.number)) {
    guest.favoriteRestaurants.push(restaurant.number);
  }
  return { statusCode: 200, statusMessage: "Success" };
});

interface TypedMap {
  "atg-rest-values"?: Record<string, string>;
}

/**
 * The parts of the birthday arrive as text. They become numbers in `signUp`, and only if all three
 * are given.
 */
interface SignUp {
  login: string;
  password: string;
  firstName: string;
  lastName: string;
  Phone: TypedMap;
  dobDay: string;
  dobMonth: string;
  dobYear: string;
  preferredRestaurantId: string;
  socialUID: string;
  socialMediaType: string;
}

const userAlreadyExists = (login: string) =>
  commerceFault("userAlreadyExists", `A user already exists with the login ${login}`);

/**
 * Creates a guest and signs them in. Both refusals come before `addGuest`, so a refused request
 * leaves no guest behind. `UPDATE_PROFILE_INFO` also ends here, with a body in which it has filled
 * in the login.
 */
function signUp(call: Call) {
  const { login, password, ...given } = bodyOf<SignUp>(call);
  if (!login || !password) return commerceFault("missingFields", "Enter an e-mail and a password.");
  if (findGuest(call.world, login)) return userAlreadyExists(login);
  // A phone that is missing at any level, or has no digits, ends as a falsy value, and the guest
  // is then stored without a phone instead of with an empty number.
  const phoneNumber = given.Phone?.["atg-rest-values"]?.phone?.replace(/\D/g, "");
  const { socialUID, socialMediaType, dobDay, dobMonth, dobYear } = given;
  // A social account is stored as type and id joined by a colon, such as `abc:12`. The search in
  // `login` relies on this form.
  const guest = addGuest(call.world, {
    login,
    password,
    firstName: given.firstName ?? "",
    lastName: given.lastName ?? "",
    phone: phoneNumber
      ? { phoneId: `p${call.world.nextId()}`, phoneNumber, phoneExt: "", phoneType: "Mobile" }
      : undefined,
    birthday:
      dobDay && dobMonth && dobYear
        ? { day: Number(dobDay), month: Number(dobMonth), year: Number(dobYear) }
        : undefined,
    preferredRestaurant: findRestaurant(call.session.brand, given.preferredRestaurantId)?.number,
    socialAccounts: socialUID ? [`${socialMediaType}:${socialUID}`] : [],
  });
  call.session.guestId = guest.id;
  return { successResponse: { userId: guest.id, login: guest.login } };
}

/**
 * Signs a guest in by social account or by name and password. A request with a `socialUID` is
 * settled in the first branch and doesn't go on to the second. The session changes only after a
 * match, so a failed login keeps the guest who was there before.
 */
function login(call: Call) {
  const body = bodyOf<{ login: string; password: string; socialUID: string }>(call);
  const { guests } = call.world;
  if (body.socialUID) {
    // Compares the end of the stored text, with the colon: id `12` matches `abc:12` but not
    // `abc:912`, which it would match without the colon.
    const account = [...guests.values()].find(({ socialAccounts }) =>
      socialAccounts.some((known) => known.endsWith(`:${body.socialUID}`)),
    );
    if (!account) {
      const { socialEmail } = bodyOf<{ socialEmail: string }>(call);
      // The two texts tell a client how to go on: an e-mail that has an account calls for linking,
      // and one that has none calls for signing up.
      const profileStatus = findGuest(call.world, socialEmail)
        ? "The account is not linked"
        : "The account is not registered";
      return apiFailure(400, "SOCIAL401", profileStatus, { profileStatus });
    }
    call.session.guestId = account.id;
    return { successResponse: { userId: account.id } };
  }
  const guest = findGuest(call.world, body.login);
  // An unknown name and a wrong password get the same answer, so it doesn't tell which of them was
  // wrong.
  if (!guest || !passwordMatches(guest, body.password ?? "")) {
    return commerceFault(
      "invalidLogin",
      "This combination of user name and password is invalid.",
      400,
    );
  }
  call.session.guestId = guest.id;
  return { successResponse: { userId: guest.id } };
}

export const profileRoutes: Routes = {
  "GET PROFILE": signedIn((call, guest) => ({ response: profileOf(call, guest) })),

  "PUT EDIT_PROFILE_NAME": editing<Guest>((guest, { firstName, lastName, suffix, salutation }) => {
    if (!firstName?.trim()) return apiFailure(400, "PRF401", "Enter your first name.");
    // `Object.assign` copies undefined values too, so a suffix or salutation that the request
    // leaves out is cleared.
    Object.assign(guest, { firstName, lastName, suffix, salutation });
  }),
  "PUT EDIT_PROFILE_EMAIL": editing<{ email: string }>((guest, { email = "" }, { world }) => {
    const owner = findGuest(world, email);
    // The guest's own address passes, so saving the form without a change isn't an error.
    if (owner && owner !== guest) return apiFailure(400, "PRF402", "This e-mail is taken.");
    // Stored without outer spaces and in lower case, so two spellings that differ just in these
    // give the same login.
    guest.login = email.trim().toLowerCase();
  }),
  "PUT EDIT_PROFILE_PASSWORD": editing<{ password: string }>((guest, { password = "" }) => {
    // A missing password counts as empty and is refused here as well.
    if (password.length < 8) return apiFailure(400, "PRF403", "Use at least 8 characters.");
    setPassword(guest, password);
  }),
  "PUT EDIT_PROFILE_DOB": editing<Record<"dobDay" | "dobMonth" | "dobYear", number>>(
    (guest, { dobDay = 1, dobMonth = 1, dobYear = 1900 }) => {
      // The birthday is replaced as a whole, not merged with the old one. A request with only
      // month 5 stores day 1, month 5, year 1900.
      guest.birthday = { day: dobDay, month: dobMonth, year: dobYear };
    },
  ),
  "POST EDIT_PROFILE_PHONE /api/profile/phone": changePhone,
  "PUT EDIT_PROFILE_PHONE /api/profile/phone": changePhone,

  "GET PROFILE_FAVORITE_LOCATIONS": favorites,
  "POST ADD_RESTAURANT_TO_FAVORITES": addFavorite,
  "DELETE REMOVE_RESTAURANT_FROM_FAVORITES": signedIn(({ params }, guest) => {
    // The stored numbers are turned into text because the route's parameter is text. A number that
    // isn't in the list changes nothing and still gives success.
    guest.favoriteRestaurants = guest.favoriteRestaurants.filter(
      (number) => String(number) !== params.restaurantNumber,
    );
    return { statusCode: 200, statusMessage: "Success" };
  }),

  "POST LOGIN": login,
  "POST LOGOUT": ({ session }) => {
    // Only the guest is removed. The rest of the session, such as its brand, stays.
    session.guestId = undefined;
    return { successResponse: { status: "success" } };
  },
  "POST SIGNUP": signUp,
  "POST SOCIAL_LINK": (call) => {
    const body = bodyOf<{ login: string; socialUID: string; socialMediaType: string }>(call);
    const guest = findGuest(call.world, body.login);
    if (!guest) return commerceFault("linkFailed", "There is no account with this e-mail.");
    guest.socialAccounts.push(`${body.socialMediaType}:${body.socialUID}`);
    return { response: { status: "linked" } };
  },

  /** The response doesn't reveal whether the account exists. */
  "POST RESET_PASSWORD_REQUEST": (call) => {
    const guest = findGuest(call.world, bodyOf<{ login: string }>(call).login);
    if (guest) {
      // `RESET_PASSWORD` later looks this key up in `world.tokens`. It is encoded for the link
      // because characters such as `+` or `&` would change their meaning in a query string.
      const key = issueToken(call.world, guest);
      call.world.mails.push({
        to: guest.login,
        subject: "Your new password",
        link: `/customer-service/reset-password?uid=${guest.id}&fptoken=${encodeURIComponent(key)}`,
      });
    }
    return { successResponse: { status: "success" } };
  },
  "POST RESET_PASSWORD": (call) => {
    const { login: name, password } = bodyOf<{ login: string; password: string }>(call);
    const { uid, fptoken } = bodyOf<{ uid: string; fptoken: string }>(call);
    // The mailed link contains the guest's id, but not the e-mail address.
    const guest = name ? findGuest(call.world, name) : call.world.guests.get(uid ?? "");
    // The id in the link and the owner of the token must both be this guest, so a token issued to
    // one guest can't set another's password. The test for a missing guest has to come first,
    // because the later ones read `guest.id`.
    if (
      !guest ||
      !password ||
      uid !== guest.id ||
      call.world.tokens.get(fptoken ?? "") !== guest.id
    ) {
      return commerceFault("resetLinkExpired", "This link has expired. Please ask for a new one.");
    }
    // Deleting the token makes the link work once. This happens after the checks, so a failed
    // attempt, for example without a password, doesn't use it up.
    call.world.tokens.delete(fptoken ?? "");
    setPassword(guest, password);
    // The guest is signed in at once and needn't enter the new password.
    call.session.guestId = guest.id;
    return { successResponse: { status: "success" } };
  },
  "POST CHANGE_PASSWORD": signedIn((call, guest) => {
    setPassword(guest, bodyOf<{ password: string }>(call).password ?? "");
    return { successResponse: { status: "success" } };
  }),
  "POST UPDATE_PROFILE": signedIn((call, guest) => {
    // The defaults keep a name that the request leaves out, unlike `EDIT_PROFILE_NAME`, which
    // requires a first name.
    const { firstName = guest.firstName, lastName = guest.lastName } = bodyOf<Guest>(call);
    Object.assign(guest, { firstName, lastName });
    return { successResponse: { status: "success" } };
  }),
  /** Creates an account. */
  "POST UPDATE_PROFILE_INFO": (call) => {
    const { login: name, email } = bodyOf<{ login: string; email: string }>(call);
    const taken = findGuest(call.world, name ?? email);
    if (taken && taken !== guestOf(call)) return userAlreadyExists(taken.login);
    // The e-mail serves as login if no login is given. The copied call has its own body, so the
    // original body stays as it was, but it shares the session object, which is how the sign-in
    // done by `signUp` reaches the real session.
    return signUp({ ...call, body: { ...bodyOf(call), login: name ?? email } });
  },
};
