// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { createRef } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { PlatformType } from "vornix/foundation/platform-type";
import { forgetTexts, initi18n } from "vornix/foundation/texts";
import { RouterContext } from "../hooks/use-router";
import { renderWidget } from "../testing/render-widget";
import { KVAccordion } from "./kv-accordion";
import { KVButton } from "./kv-button";
import { KVGuestRelationsSection } from "./kv-guest-relations-section";
import { KVReCaptcha, type KVReCaptchaHandle } from "./kv-re-captcha";
import { KVReceipt } from "./kv-receipt";
import { KVText } from "./kv-text";

// The gaps matter to the tests: `question2` has no answer, `question3` is absent, and the keys
// `page.none` and `none` have no text, so that defaults and skipped entries can be seen.
beforeEach(() =>
  initi18n({
    appConfigData: {
      "page.title": "From the bundle",
      "press.email": "press@example.com",
      question1: "One?",
      answer1: "Yes, <b>one</b>.",
      question2: "Two?",
      question4: "Four?",
      answer4: "Four.",
    },
  }),
);
// Undoes `initi18n`, so that no texts outlive their test.
afterEach(forgetTexts);

test("a text of the resource bundle overrides the children", () => {
  // The number 4 and the string " digits" are two separate children, which have to come out joined
  // as the default text. The third element has neither a text nor children and must add nothing.
  const { container } = renderWidget(
    <>
      <KVText.Title i18nKey="page.title">Own</KVText.Title>
      <KVText.Title i18nKey="page.none">{4} digits</KVText.Title>
      <KVText i18nKey="page.none" />
      <KVButton.Solid i18nKey="page.title">Own</KVButton.Solid>
    </>,
  );
  expect(container.textContent).toBe("From the bundle4 digitsFrom the bundle");
});

test("a loading button keeps its name and is disabled, unless `isDisabled` is false", () => {
  const onPress = vi.fn();
  // Without an argument, `isDisabled` is undefined, which must count as "not set" and not as
  // false.
  const button = (isDisabled?: boolean) => (
    <KVButton.Solid isDisabled={isDisabled} isLoading onPress={onPress}>
      SUBMIT
    </KVButton.Solid>
  );
  const { rerender } = renderWidget(button());
  // Looks the button up anew for each press, after a new render as well. The pattern lets the
  // accessible name hold more than the word itself.
  const press = () => fireEvent.click(screen.getByRole("button", { name: /SUBMIT/ }));
  press();
  expect(onPress).not.toHaveBeenCalled();
  rerender(button(false));
  press();
  // Exactly one call: the press during the first render was ignored, and the one after
  // `isDisabled={false}` came through although the button is still loading.
  expect(onPress).toHaveBeenCalledOnce();
});

test("a button with an address is a link, which the site's router opens unless it needs a new tab", () => {
  // The least that the context's value needs. `push` is kept apart, so that its calls can be read
  // at the end.
  const router = { asPath: "", pathname: "", query: {}, replace: vi.fn(), back: vi.fn() };
  const push = vi.fn();
  renderWidget(
    <RouterContext value={{ ...router, push }}>
      <KVButton.Solid href="/menu">MENU</KVButton.Solid>
      <KVButton.Solid href="/menu.pdf" hrefAttrs={{ target: "_blank" }}>
        PRINT
      </KVButton.Solid>
    </RouterContext>,
  );
  const [menu, print] = screen.getAllByRole("link");
  expect(menu.getAttribute("href")).toBe("/menu");
  // `fireEvent.click` returns false if a handler has called `preventDefault`. Here this shows that
  // the browser doesn't follow the link itself.
  expect(fireEvent.click(menu)).toBe(false);
  expect(print.getAttribute("target")).toBe("_blank");
  // True means that the default action is left to the browser, which opens the new tab.
  expect(fireEvent.click(print)).toBe(true);
  // One call in all, so the link with a target has not reached the router.
  expect(push.mock.calls).toEqual([["/menu"]]);
});

test("an accordion shows the bundle's questions, and only those with an answer open", () => {
  // Up to ten questions are looked up, but the bundle has only 1, 2 and 4. The missing third must
  // not end the list.
  renderWidget(<KVAccordion itemCount={10} summaryKey="answer" titleKey="question" />);
  const opening = screen.getAllByRole("button").map((button) => button.textContent);
  expect(opening).toEqual(["One?", "Four?"]);
  // Without an answer there is nothing to open, so the second question appears as text but not
  // among the buttons.
  expect(screen.getByText("Two?")).toBeTruthy();
  fireEvent.click(screen.getByRole("button", { name: "One?" }));
  // The answer's markup has become elements: "one" is found on its own in the bold element, and
  // the parent holds the whole sentence.
  expect(screen.getByText("one").parentElement?.textContent).toBe("Yes, one.");
});

test("a mail link goes to the address that it shows", () => {
  renderWidget(
    <KVGuestRelationsSection
      emailsData={[
        { title: "Press", titleRB: "press", email: "old@example.com", emailRB: "press.email" },
        { title: "Guests", titleRB: "guests", email: "guests@example.com", emailRB: "none" },
      ]}
    />,
    { PLATFORM_TYPE: PlatformType.WEB },
  );
  const links = screen.getAllByRole("link");
  // "press.email" is in the bundle and replaces the old address, both in the text and in the link.
  // The key "none" is not, so the second entry keeps its own address.
  expect(links.map((link) => [link.textContent, link.getAttribute("href")])).toEqual([
    ["press@example.com", "mailto:press@example.com"],
    ["guests@example.com", "mailto:guests@example.com"],
  ]);
  // Two entries have one separator, between them.
  expect(screen.getAllByRole("separator")).toHaveLength(1);
});

test("a receipt hides empty amounts, prices of 0 and the quantity of a single extra", () => {
  const { container } = renderWidget(
    <>
      <KVReceipt.CheckItems
        checkItems={[
          {
            name: "Soup",
            price: "8.50",
            quantity: "1",
            subItems: [
              { name: "Bread", price: "1.00", quantity: "2" },
              { name: "Salad", price: "0.50", quantity: "1" },
            ],
          },
          { name: "Water", price: "0.00", quantity: "3" },
        ]}
      />
      <KVReceipt.BillingTotal
        deliveryFee=""
        discount="-2.00"
        salesTax="0.65"
        subtotal="10.00"
        total="8.65"
      />
    </>,
  );
  // Each line reads quantity, name, price. Two breads show their 2 and the single salad shows no
  // number, while the water keeps its 3 but loses the price "0.00". The empty delivery fee and the
  // absent gratuity have no row.
  expect(container.textContent).toBe(
    "1Soup8.502Bread1.00Salad0.503Water" + "Subtotal10.00Sales Tax0.65Discount-2.00Total8.65",
  );
});

test("a challenge opens by its flag or its ref, and closes itself if the ref has opened it", () => {
  const challenge = createRef<KVReCaptchaHandle>();
  const onVerify = vi.fn();
  const widget = (isOpen?: boolean) => (
    <KVReCaptcha
      baseURL="https://example.com"
      isOpen={isOpen}
      onVerify={onVerify}
      reCaptchaRef={challenge}
      siteKey="key"
    />
  );
  const { rerender } = renderWidget(widget());
  // `queryByText` returns null if nothing is found, where `getByText` would throw, so it can also
  // prove absence.
  const findQuestion = () => screen.queryByText("Confirm to proceed");
  expect(findQuestion()).toBeNull();
  // The ref's call changes state outside a React event, so `act` is needed to have the dialog
  // rendered before the next line.
  act(() => challenge.current?.open());
  fireEvent.click(screen.getByRole("button", { name: /robot/ }));
  expect(onVerify).toHaveBeenCalledOnce();
  expect(screen.queryByRole("dialog", { name: /Confirm/ })).toBeNull();
  // The flag alone opens the challenge again, with no call through the ref.
  rerender(widget(true));
  expect(findQuestion()).not.toBeNull();
});
