import { bearer, orderId, type Row, restaurantNum, retry, token } from "./rows";

const edit = (payload: object) => ({ jwtToken: token, payload });
const edited = (body: object) => ({ headers: bearer, body });
const form = (fields: object) => ({ body: { ...fields, locale: "en_CA", conceptCode: "PQ" } });
const phone = { phonenumber: "5035550100", phoneType: "Mobile", default: "true" };

export const accountRequests: Row[] = [
  ["APP_INIT", (api) => api.Common.getAppAttributes(), "GET /api/config/appinit"],
  ["RESOURCE_BUNDLE", (api) => api.Common.getResourceBundles(), "GET /api/config/i18n/resources"],
  [
    "INIT_DETAILS",
    (api) => api.User.getSessionDetails({ jwtToken: token }),
    "GET /api/config/initDetails",
    { headers: bearer },
  ],
  [
    "LOGIN",
    (api) => api.User.login("ann@example.com", "s3cret"),
    "POST /web-api/profile/login",
    {
      headers: { enc: "true" },
      body: {
        login: "ann@example.com",
        password: "s3cret",
        saveCardToProfile: false,
        locale: "en_CA",
      },
    },
  ],
  [
    "LOGIN",
    (api) => api.User.socialLogin("fb1", "ann@example.com"),
    "POST /web-api/profile/login?conceptCode=PQ",
    {
      headers: { enc: "true" },
      body: {
        socialUID: "fb1",
        socialEmail: "ann@example.com",
        saveCardToProfile: false,
        locale: "en_CA",
      },
    },
  ],
  [
    "SOCIAL_LINK",
    (api) => api.User.performSocialLink("ann@example.com", "fb1", "facebook"),
    "POST /web-api/profile/sociallink",
    {
      body: {
        locale: "en_CA",
        login: "ann@example.com",
        socialUID: "fb1",
        socialEmail: "ann@example.com",
        socialMediaType: "facebook",
      },
    },
  ],
  [
    "SIGNUP",
    (api) =>
      api.User.signUp({
        email: "bo@example.com",
        password: "s3cret",
        firstName: "Bo",
        lastName: "Li",
        phone: "5035550100",
        restaurantZip: "97301",
        guestType: "registered",
        mobilePay: true,
      }),
    "POST /web-api/profile",
    {
      body: {
        login: "bo@example.com",
        confirmLogin: "bo@example.com",
        salutation: "",
        firstName: "Bo",
        lastName: "Li",
        middleName: "",
        suffix: "",
        channel: "KORVELMOBILEAPP",
        signupSource: "pq_dovu_createacct",
        Phone: {
          "atg-rest-class-type": "java.util.HashMap",
          "atg-rest-values": { phone: "5035550100", phoneExt: "", phoneType: "Mobile" },
        },
        Address: {
          "atg-rest-class-type": "java.util.HashMap",
          "atg-rest-values": { addressLine1: "", addressLine2: "", zip: "97301" },
        },
        password: "s3cret",
        confirmpassword: "s3cret",
        securityQuestion: "null",
        securityAnswer: "null",
        registeredConceptID: "pennaforSite",
        guestType: "registered",
        locale: "en_CA",
        conceptCode: "",
        socialUID: "",
        socialEmail: "",
        mobilePay: "true",
        retainCard: "false",
        socialMediaType: "",
      },
    },
  ],
  [
    "FACEBOOK_USER_INFO_API",
    (api) => api.User.getFacebookUserInfo("fb-token"),
    "GET /me?fields=id,name,email,picture&access_token=fb-token",
  ],
  [
    "GOOGLE_USER_INFO_API",
    (api) => api.User.getGoogleUserInfo("g-token"),
    "GET /oauth2/v1/userinfo?alt=json&access_token=g-token",
  ],
  ["LOGOUT", (api) => api.User.logout(), "POST /web-api/profile/logout"],
  [
    "PROFILE",
    (api) => api.User.getCurrentUserProfile({ jwtToken: token }),
    "GET /api/profile/details",
    { headers: bearer },
  ],
  [
    "EDIT_PROFILE_PHONE",
    (api) => api.User.addPhoneNumber(edit(phone)),
    "POST /api/profile/phone",
    edited(phone),
  ],
  [
    "EDIT_PROFILE_PHONE",
    (api) => api.User.updatePhoneNumber(edit({ phoneId: "p1", ...phone })),
    "PUT /api/profile/phone",
    edited({ phoneId: "p1", ...phone }),
  ],
  [
    "EDIT_PROFILE_NAME",
    (api) => api.User.updateProfileName(edit({ firstName: "Ann", lastName: "Lee" })),
    "PUT /api/profile/name",
    edited({ firstName: "Ann", lastName: "Lee" }),
  ],
  [
    "EDIT_PROFILE_DOB",
    (api) => api.User.updateDob(edit({ dobYear: 1990, dobMonth: 3, dobDay: 5 })),
    "PUT /api/profile/dateofbirth",
    edited({ dobYear: 1990, dobMonth: 3, dobDay: 5 }),
  ],
  [
    "EDIT_PROFILE_FAV_LOCATION",
    (api) => api.User.updatePreferredLocation(edit({ restaurantNum, isDefault: true })),
    "POST /api/favorite/location",
    edited({ restaurantNum, isDefault: true }),
  ],
  [
    "EDIT_PROFILE_PASSWORD",
    (api) => api.User.updatePassword(edit({ confirmPassword: "s3cret", password: "s3cret" })),
    "PUT /api/profile/password",
    edited({ confirmPassword: "s3cret", password: "s3cret" }),
  ],
  [
    "EDIT_PROFILE_EMAIL",
    (api) => api.User.updateEmailAddress(edit({ email: "ann@example.com" })),
    "PUT /api/profile/email",
    edited({ email: "ann@example.com" }),
  ],
  [
    "UPDATE_PROFILE",
    (api) => api.User.updateProfile({ firstName: "Ann" }, "u1"),
    "POST /web-api/profile/u1?userId=u1",
    form({ firstName: "Ann" }),
  ],
  [
    "CHANGE_PASSWORD",
    (api) => api.User.updateUserPassword({ password: "s3cret" }),
    "POST /web-api/profile/changePassword",
    form({ password: "s3cret" }),
  ],
  [
    "RESET_PASSWORD_REQUEST",
    (api) => api.User.resetPasswordRequest({ login: "ann@example.com" }),
    "POST /web-api/profile/passwordresetrequest",
    form({ login: "ann@example.com" }),
  ],
  [
    "RESET_PASSWORD",
    (api) => api.User.resetPassword({ login: "ann@example.com", fptoken: "f1" }),
    "POST /web-api/profile/passwordreset",
    form({ login: "ann@example.com", fptoken: "f1" }),
  ],
  [
    "ADD_RESTAURANT_TO_FAVORITES",
    (api) => api.User.addToFavorites({ "X-Concept-Code": "PQ" }, restaurantNum),
    "POST /api/favorite/location?locale=en_US",
    { headers: { "x-concept-code": "PQ" }, body: { restaurantNum } },
  ],
  [
    "PROFILE_FAVORITE_LOCATIONS",
    (api) => api.User.getFavoriteLocations(token),
    "GET /api/profile/favorite/locations",
    { headers: bearer },
  ],
  [
    "REMOVE_RESTAURANT_FROM_FAVORITES",
    (api) => api.User.removeFromFavorites({ "X-Concept-Code": "PQ" }, restaurantNum),
    "DELETE /api/favorite/location/1001",
    { headers: { "x-concept-code": "PQ" } },
  ],
  [
    "ORDER_HISTORY_API",
    (api) => api.User.getOrderHistory(token),
    "GET /api/profile/orders",
    { headers: bearer },
  ],
  [
    "USER_PROFILE_ORDERS",
    (api) => api.User.getProfileOrders(token),
    "GET /api/profile/orders/history",
    { headers: bearer },
  ],
  [
    "ORDER_DETAILS",
    (api) => api.User.getRecentOrderDetailsForNonLoggedinUser([{ orderId }]),
    "POST /web-api/order/details?conceptCode=PQ",
    {
      headers: retry,
      body: {
        ordersInfo: {
          "atg-rest-class-type": "java.util.ArrayList",
          "atg-rest-class-descriptor": {
            "atg-rest-values": {
              "container-class": "java.util.ArrayList",
              "element-class": "com.korvel.commerce.order.OrdersInfo",
            },
          },
          "atg-rest-values": [{ orderId }],
        },
      },
    },
  ],
  [
    "RATE_YOUR_VISIT",
    (api) => api.User.rateVisit({ rating: 5 }),
    "POST /web-api/order/feedback",
    { body: { rating: 5 } },
  ],
  [
    "GET_SETTING_DATA_API",
    (api) => api.User.getSettingsList("faq"),
    "GET /api/v1/faq?conceptCode=PQ&locale=en_CA&channel=mobileapp",
  ],
];
