import { afterEach, expect, it, vi } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { Messages } from "vornix/core/messages/messages";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { ContactInfoModel } from "./contact-info-model";

const ana = {
  fName: "Ana",
  lName: "Li",
  emailId: "ana@example.com",
  phoneNumber: "(407) 555-0100",
};

/** Settings that offer the eClub and ask for a birthday. */
const withClub = {
  dOBMandatoryonSignup: true,
  configs: { onlineorder_enable_crm_precheck: "true", startYear: "1920", endYear: "2025" },
} as unknown as AppAttributes;

function openModel(values: Partial<ContactInfoModel> = {}, attributes?: AppAttributes) {
  const model = new ContactInfoModel(createMemoryPlatform().platform);
  model.setAppAttributes(attributes);
  return Object.assign(model, { phoneNumberVisible: true }, values);
}

afterEach(() => {
  vi.useRealTimers();
});

it.each([
  ["everything is filled in", ana, {}],
  [
    "nothing has been typed",
    {},
    {
      fName: "Please enter first name",
      lName: "Please enter last name",
      emailId: "Please enter email",
      phoneNumber: "Please enter phone number",
    },
  ],
  [
    "all fields have been cleared",
    { fName: "", lName: "", emailId: "", phoneNumber: "" },
    {
      fName: "Please enter first name",
      lName: "Must be minimum 2 characters",
      emailId: "Please enter email",
      phoneNumber: "Phone number is not valid",
    },
  ],
  [
    "the email address has no domain",
    { ...ana, emailId: "guest" },
    { emailId: "Please enter valid email" },
  ],
  ["the phone field is hidden", { ...ana, phoneNumber: undefined, phoneNumberVisible: false }, {}],
])("has the right errors when %s", (_situation, values, errors) => {
  const model = openModel(values);
  expect(model.errors).toEqual(errors);
  expect(model.isValid).toBe(Object.keys(errors).length === 0);
});

it("is valid without contact details when PayPal or Google Pay provides them", () => {
  const model = openModel({ isSmartPaySelected: true });
  expect(model.isValid).toBe(true);
  model.isApplePaySelected = true;
  expect(model.isValid).toBe(false);
});

it("rejects a birthday that is only partly filled in", () => {
  const model = openModel(ana, withClub);
  expect(model.isValid).toBe(true);
  model.eclubeMonth = "4";
  expect(model.errors).toEqual({
    eclubeDate: "Please select date",
    eclubeYear: "Please select year",
  });
  expect(model.isValid).toBe(false);
  model.splOffer = false;
  expect(model.isValid).toBe(true);
});

it("offers birthdays up to the minimum age", () => {
  vi.useFakeTimers({ now: new Date(2025, 5, 15, 12) });
  expect(openModel().generateYears).toEqual([]);
  const model = openModel({}, withClub);
  expect([model.generateYears[0], model.generateYears.at(-1)]).toEqual([1920, 2012]);
  expect(model.generatedMonths).toHaveLength(12);

  const keeps = (year: string, month: string, day: string) => {
    Object.assign(model, { eclubeYear: year, eclubeMonth: month, eclubeDate: day });
    model.validateEclubDate();
    return model.eclubeDate === day;
  };
  expect(keeps("2012", "6", "15")).toBe(true);
  expect(model.generatedMonths.at(-1)).toBe("Jun");
  expect(keeps("2012", "6", "16")).toBe(false);
  // 2012 is offered only up to June. December may be left over from an earlier year.
  expect(keeps("2012", "12", "1")).toBe(false);
  expect(keeps("2012", "2", "29")).toBe(true);
  expect(keeps("2011", "2", "29")).toBe(false);
});

it("restores the contact details after a restart", async () => {
  const { platform, texts } = createMemoryPlatform();
  const model = new ContactInfoModel(platform);
  await platform.hydrateUsingLocalStorage("CHECKOUT_CONTACT_INFO", model);
  Object.assign(model, { ...ana, phoneNumber: "+1 407 555 0100" });
  await platform.releasePersisted("CHECKOUT_CONTACT_INFO", model);
  expect(JSON.parse((await platform.getFromLocalStorage("CHECKOUT_CONTACT_INFO")) ?? "")).toEqual({
    _fName: "Ana",
    _lName: "Li",
    _emailId: "ana@example.com",
    _phoneNumber: "(407) 555-0100",
    isOfAccount: false,
  });

  const restarted = createMemoryPlatform({}, texts).platform;
  const next = new ContactInfoModel(restarted);
  await restarted.hydrateUsingLocalStorage("CHECKOUT_CONTACT_INFO", next);
  expect(next).toMatchObject(ana);
});

it("the error dialog's button scrolls to a missing phone number, or else to the form", () => {
  const scrolls: unknown[][] = [];
  const { platform, events } = createMemoryPlatform({
    scrollToElement: async (...target) => void scrolls.push(target),
  });
  const model = new ContactInfoModel(platform);
  Object.assign(model, { componentRef: "form", phoneNumberRef: "phone", phoneNumberVisible: true });
  const messages = new Messages(null);
  const pressOK = () => messages.dialogOptions?.okBtnOnClick?.();
  model.handleInvalidModel(messages, true);
  pressOK();
  model.phoneNumber = ana.phoneNumber;
  model.handleInvalidModel(messages, true);
  pressOK();
  expect(messages.title).toBe("Missing Details");
  expect(scrolls).toEqual([
    ["phone", 80],
    ["form", 30],
  ]);
  expect(events[0].data).toMatchObject({ modalName: "ContactInfo-Error-Modal" });
});
