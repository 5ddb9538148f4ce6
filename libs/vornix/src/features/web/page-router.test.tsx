// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { PageRouter } from "./page-router";

function Step() {
  const { push, query } = useRouter();
  const button = (path: string) => (
    <button onClick={() => push(path)} type="button">
      {path}
    </button>
  );
  return (
    <>
      <output>{query.step}</output>
      {button("/checkout?step=payment")}
      {button("/menu?opnSldr=true")}
    </>
  );
}

test("a new query stays on the page and scrolls to the top, and other paths go to the bridge", async () => {
  const scrollTo = vi.spyOn(window, "scrollTo").mockImplementation(() => {});
  history.replaceState(null, "", "/checkout?step=details");
  const { phone } = renderWidget(
    <PageRouter>
      <Step />
    </PageRouter>,
  );
  const shown = () => screen.getByRole("status").textContent;
  fireEvent.click(screen.getByText("/checkout?step=payment"));
  expect([shown(), location.search]).toEqual(["payment", "?step=payment"]);
  expect(scrollTo.mock.calls).toEqual([[0, 0]]);
  history.back();
  await expect.poll(shown).toBe("details");
  fireEvent.click(screen.getByText("/menu?opnSldr=true"));
  expect(phone.openedRoutes.map(({ path }) => path)).toEqual(["/menu?opnSldr=true"]);
  expect([shown(), location.pathname]).toEqual(["details", "/checkout"]);
});

test("a page from the back/forward cache reloads", () => {
  const { phone } = renderWidget(<PageRouter />);
  const reload = vi.spyOn(phone.platform, "navReload");
  const show = (persisted: boolean) =>
    dispatchEvent(Object.assign(new Event("pageshow"), { persisted }));
  show(false);
  expect(reload).not.toHaveBeenCalled();
  show(true);
  expect(reload).toHaveBeenCalledOnce();
});
