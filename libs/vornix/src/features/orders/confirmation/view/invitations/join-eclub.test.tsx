// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { PlatformType } from "vornix/foundation/platform-type";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { JoinEClub } from "./join-eclub";
import { TakeSurvey } from "./take-survey";

const clubs = ["general-pq-logo", "general-mallow-logo"].map((clubName) => ({ clubName }));
const tick = (name: string | RegExp) => fireEvent.click(screen.getByRole("checkbox", { name }));
const subscribe = () => screen.getByRole("button", { name: "orderconf-subscribe-lbl" });
const isBlocked = () => subscribe().getAttribute("aria-disabled") === "true";

test("joining needs a valid e-mail address, and sends the ticked clubs", () => {
  const join = vi.fn();
  renderWidget(
    <JoinEClub customerEmail="ana@example.com" secondarySources={clubs} subscribeAction={join} />,
  );
  const all = "text.orderconf.elcub.otherbrand.msg";
  tick("general-pq-logo");
  tick("general-mallow-logo");
  expect(screen.getByRole("checkbox", { name: all }).getAttribute("aria-checked")).toBe("true");
  tick(/^Yes, send me/);
  expect([isBlocked(), screen.queryByRole("checkbox", { name: all })]).toEqual([true, null]);
  tick(/^Yes, send me/);
  tick("general-mallow-logo");

  fireEvent.click(screen.getByRole("button", { name: "text.orderconf.elcub.emailCng.label" }));
  const field = screen.getByRole("textbox");
  fireEvent.change(field, { target: { value: "ana@" } });
  expect(isBlocked()).toBe(true);
  fireEvent.change(field, { target: { value: "kim@example.com" } });
  fireEvent.click(subscribe());
  expect(join.mock.calls).toEqual([["kim@example.com", ["general-mallow-logo"]]]);
});

test("in the sign-up form, the ticked clubs are stored in its model", () => {
  const { store } = renderWidget(<JoinEClub isCreateAccountFlow secondarySources={clubs} />);
  const { signUpModel } = store.user;
  tick("general-pq-logo");
  expect([signUpModel.primaryEclubChecked, signUpModel.eClubSubscriptions]).toEqual([
    true,
    ["general-pq-logo"],
  ]);
  expect(screen.queryByRole("button")).toBeNull();
});

test("on the site, the survey and an external eClub page open in a new tab", () => {
  const openNewUrlTab = vi.fn();
  renderWidget(
    <>
      <TakeSurvey href="https://survey.example/?ord=1" />
      <JoinEClub eclubExternalURL="https://club.example" />
    </>,
    { PLATFORM_TYPE: PlatformType.WEB, openNewUrlTab },
  );
  expect(screen.getByRole("link", { name: "Take Survey" }).getAttribute("target")).toBe("_blank");
  fireEvent.click(subscribe());
  expect(openNewUrlTab).toHaveBeenCalledWith("https://club.example");
});
