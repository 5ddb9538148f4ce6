import { runInAction } from "mobx";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { openTestApp } from "vornix/core/testing/test-app";
import { pageStores } from "vornix/features/page-stores";
import { ContactUs } from "./contact-us";
import type { ContactUsModel } from "./contact-us-model";

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 4, 6, 13, 15), toFake: ["Date"] });
});
afterEach(() => {
  vi.useRealTimers();
});

async function openForm(login?: string) {
  const app = openTestApp({
    factories: { ...pageStores, contactUs: (root) => new ContactUs(root) },
  });
  const { phone, root, sandbox } = app;
  if (login) app.mockSignIn(login);
  await root.init();
  if (login) await root.user.doLogin();
  await root.initComponent("ContactUs");
  const store = root.contactUs as ContactUs;
  const sent = () => sandbox.calls.to("CONTACT_US");
  return { form: store.contactUsModel, phone, root, sandbox, sent, store };
}

const address = { street1: "1 Main St", city: "Orlando", stateCode: "FL", zipCode: "32801" };
const restaurant = {
  restaurantNumber: 1001,
  corporationNumber: 7,
  restaurantName: "Orlando",
  contactDetail: { address },
} as unknown as RestaurantRecord;

const fill = (form: ContactUsModel) =>
  Object.assign(form, {
    firstName: "Mia",
    lastName: "Marsh",
    email: "mia@example.com",
    phoneNumber: "4075550199",
    feedbackType: "Dine In Visit",
    location: restaurant,
    comment: "Lovely",
  });

describe("the form", () => {
  it("shows a field's error once the guest has touched the field", async () => {
    const { form } = await openForm();
    expect([form.isValid, form.errors]).toEqual([false, {}]);
    Object.assign(form, { comment: "", email: "mia", firstName: "M", serverName: "x".repeat(33) });
    form.checkOrConfirmationNumber = "12";
    form.checkOrConfirmationNumber = "12a";
    expect(form.checkOrConfirmationNumber).toBe("12");
    form.checkOrConfirmationNumber = "1".repeat(17);
    expect(form.errors).toEqual({
      firstName: "Minimum 2 characters required",
      email: "Please enter a valid email",
      comment: "Please enter your comments",
      checkOrConfirmationNumber: "Please enter a valid number",
      serverName: "Maximum 32 characters are allowed",
    });
    form.firstName = "";
    form.phoneNumber = "407555";
    expect(form.errors).toMatchObject({
      firstName: "Please enter your first name",
      phoneNumber: "Please enter a valid phone number",
    });
    form.resetDirtyFields();
    form.resetValues();
    expect([form.errors, form.phoneNumber, form.serverName]).toEqual([{}, "", ""]);
  });

  it("shows all errors when it is submitted, and scrolls to the first one", async () => {
    const { form, sent, store } = await openForm();
    const lastName = { focus: vi.fn(), querySelector: () => null, scrollIntoView: vi.fn() };
    form.setFormRef(lastName, "lastName");
    form.firstName = "Mia";
    await store.submitContactUsForm();
    expect(Object.keys(form.errors)).toEqual([
      "lastName",
      "email",
      "phoneNumber",
      "feedbackType",
      "location",
      "comment",
    ]);
    expect(lastName.scrollIntoView).toHaveBeenCalledWith({ behavior: "smooth", block: "center" });
    expect(sent()).toHaveLength(0);
  });

  it("offers every half hour of a day, but only past ones for today", async () => {
    const { form } = await openForm();
    expect(form.timeSlots).toHaveLength(48);
    form.dateOfVisit = new Date(2026, 4, 5);
    expect(form.timeSlots).toHaveLength(48);
    form.timeOfVisit = "07:30 PM";
    form.dateOfVisit = new Date(2026, 4, 6);
    expect([form.timeSlots.length, form.timeSlots[0]]).toEqual([27, "12:00 AM"]);
    expect(form.timeOfVisit).toBe("");
    expect(form.timeSlots.at(-1)).toBe("01:00 PM");
    vi.setSystemTime(new Date(2026, 4, 6, 0, 5));
    expect(form.timeSlots).toEqual(["12:00 AM"]);
  });

  it("fills empty fields with data from the account", async () => {
    const { form, store } = await openForm("ana@example.com");
    form.email = "work@example.com";
    store.setLoggedInUserDetails();
    expect(form).toMatchObject({ firstName: "Ana", email: "work@example.com" });
    expect(form.phoneNumber).toMatch(/^\(\d{3}\) \d{3}-\d{4}$/);
  });
});

describe("a message", () => {
  it("is sent once, even for two presses, and opens the confirmation", async () => {
    const { form, phone, sent, store } = await openForm();
    fill(form).dateOfVisit = new Date(2026, 2, 5);
    await Promise.all([store.submitContactUsForm(), store.submitContactUsForm()]);

    expect(sent().map(({ body }) => body)).toEqual([
      {
        feedback: "Dine In Visit",
        comment: "Lovely",
        dateOfVisit: "03/05/2026",
        timeOfVisit: "",
        chequeNum: "",
        serverName: "",
        currentOrderId: "",
        userDetail: {
          firstName: "Mia",
          lastName: "Marsh",
          phoneNumber: "(407) 555-0199",
          email: "mia@example.com",
        },
        restaurantNumber: "1001",
        corporationNumber: 7,
        restaurantAddress: { ...address, street2: "" },
        ipAddress: "127.0.0.1",
        previousUrl: "",
        userLoginStatus: "Anonymous",
        deviceType: "mobile",
        kvReleaseVersion: "1",
      },
    ]);
    expect(sent()[0].headers).not.toHaveProperty("authorization");
    expect(store.showConfirmationPage).toBe(true);
    expect(phone.openedRoutes.at(-1)?.path).toBe("/help/contact-us/confirmation");
    expect(phone.events.slice(-2)).toMatchObject([
      { name: "FormSubmit", data: { formType: "contact us" } },
      {
        name: "contact us confirmation",
        data: { comment: "Lovely", selectedLocation: restaurant },
      },
    ]);
    expect([form.errors, form.comment, form.location]).toEqual([{}, "", null]);
  });

  it.each([
    [
      "refused with a reason",
      400,
      { errors: [{ errorCode: "C1", errorMessage: "Too long" }] },
      "Too long",
    ],
    ["refused without a reason", 400, { errors: [] }, /^Something went wrong/],
    ["answered with an error status", 200, { statusCode: 500 }, /^Something went wrong/],
  ])(
    "that is %s stays in the form, and a dialog shows the error",
    async (_name, status, body, words) => {
      const { form, root, sandbox, store } = await openForm();
      sandbox.faults.add({ effect: "refused", endpoint: "CONTACT_US", status, body });
      fill(form);
      await store.submitContactUsForm();
      expect(root.appMessages.title).toBe("Contact Us");
      expect(root.appMessages.subTitles?.[0]).toEqual(expect.stringMatching(words));
      expect([store.showConfirmationPage, form.comment]).toEqual([false, "Lovely"]);
    },
  );
});

it("settings switch the help pages on, in upper or lower case", async () => {
  const { root, store } = await openForm();
  expect([store.isFaqsEnable, store.isTeamMembersEnable]).toEqual([true, true]);
  const { appAttributes } = root.common;
  const configs = { contactusEnableFaq: "yes", enableGuestRelation: "TRUE" };
  runInAction(() => {
    root.common._appAttributes = { ...appAttributes, configs } as AppAttributes;
  });
  expect([store.isFaqsEnable, store.isContactusEnable, store.isGuestRelationEnable]).toEqual([
    false,
    false,
    true,
  ]);
  expect(store.contactUsModel.commentMaxLength).toBe(2000);
});
