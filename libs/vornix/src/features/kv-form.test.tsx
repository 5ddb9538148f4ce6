// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { computed, observable, runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { actionWrite } from "vornix/core/action-write";
import { KVFormBaseModel } from "vornix/core/forms/kv-form-base-model";
import type { Root } from "vornix/core/root";
import { MenuList } from "vornix/features/ordering/menu-list";
import { listedRestaurants } from "vornix/features/restaurants/search/testing/listed-restaurants";
import { KVBottomSheet } from "vornix/widgets/kv/kv-bottom-sheet";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVDropdown } from "vornix/widgets/kv/kv-dropdown";
import { layOutLists } from "vornix/widgets/testing/lay-out-lists";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { KVForm } from "./kv-form";

class Model extends KVFormBaseModel {
  @observable accessor name = "";
  @observable accessor topic = "";
  @observable accessor time = "";
  @observable accessor method: object | null = null;
  @observable accessor restaurant: ListedRestaurant | null = null;
  @observable accessor nextRestaurant: ListedRestaurant | null = null;
  @observable accessor _digits = "";
  @observable accessor isChecked = false;
  readonly timeSlots = ["12:00 PM", "12:30 PM"];

  get digits() {
    return this._digits;
  }
  @actionWrite set digits(text: string) {
    if (/^\d*$/.test(text)) this._digits = text;
  }
  @computed get errors() {
    return this.isChecked && !this.name ? { name: "Who are you?" } : {};
  }
}

const fill = (label: string, text: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value: text } });
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));

test("fields change the form's model, unless they have their own", () => {
  const [model, own] = [new Model(), new Model()];
  renderWidget(
    <KVForm model={model} name="visit">
      <KVContainer.FormGrid>
        <KVForm.TextInput isRequired keyName="name" label="Name" />
        <KVForm.NumberInput keyName="digits" label="Digits" />
      </KVContainer.FormGrid>
      <KVContainer>
        <KVForm.TextInput keyName="topic" label="Alone" model={own} />
      </KVContainer>
    </KVForm>,
  );
  fill("Name*", "Ana");
  fill("Digits", "12");
  fill("Digits", "12a");
  fill("Alone", "Menu");
  expect([model.name, model.digits, model.topic, own.topic]).toEqual(["Ana", "12", "", "Menu"]);
  expect((screen.getByLabelText("Digits") as HTMLInputElement).value).toBe("12");
  expect(model.formRef.name).toBe(screen.getByLabelText("Name*"));
});

test("a form reports its start once, and not for a field with its own `onChange`", () => {
  const [dispatchEvent, onChange] = [vi.fn(), vi.fn()];
  const model = new Model();
  renderWidget(
    <KVForm model={model} name="visit">
      <KVForm.TextInput keyName="name" label="Name" onChange={onChange} />
      <KVForm.ChipSet chips={["Menu", "Service"]} keyName="topic" />
    </KVForm>,
    { dispatchEvent },
  );
  fill("Name", "Ana");
  expect([model.name, onChange.mock.calls, dispatchEvent.mock.calls]).toEqual(["", [["Ana"]], []]);
  press("Menu");
  expect(model.topic).toBe("Menu");
  press("Menu");
  expect(model.topic).toBe("");
  expect(dispatchEvent.mock.calls).toEqual([
    ["AnalyticsEvent", "FormStart", { formType: "visit" }, "ACTION"],
  ]);
});

test("a field shows its error until it is valid", () => {
  const model = new Model();
  renderWidget(<KVForm.TextInput keyName="name" label="Name" model={model} />);
  const isWrong = () => screen.getByLabelText("Name").getAttribute("aria-invalid") === "true";
  expect(isWrong()).toBe(false);
  runInAction(() => {
    model.isChecked = true;
  });
  fireEvent.focus(screen.getByLabelText("Name"));
  expect([isWrong(), screen.queryByText("Who are you?") !== null]).toEqual([true, true]);
  fill("Name", "Ana");
  expect([isWrong(), screen.queryByText("Who are you?")]).toEqual([false, null]);
});

const options = [{ label: "Visa", digits: 4 }, { label: "Cash" }];

test.each(["a list beneath the field", "a sheet"])("%s stores the whole option", (kind) => {
  const [model, dispatchFormStart, onSelect, onClose] = [new Model(), vi.fn(), vi.fn(), vi.fn()];
  const picker = { model, keyName: "method", dispatchFormStart };
  const draw = (more: object) =>
    kind === "a sheet" ? (
      <KVBottomSheet.List
        {...picker}
        onClose={onClose}
        options={options}
        title={{ i18Key: "", defaultValue: "Paid by" }}
        {...more}
      />
    ) : (
      <KVDropdown {...picker} dropdownOptions={options} title="Paid by" {...more} />
    );
  const { rerender } = renderWidget(draw({}));
  press("Paid by");
  fireEvent.click(screen.getByRole("radio", { name: "Visa" }));
  expect(model.method).toEqual(options[0]);
  expect(dispatchFormStart).toHaveBeenCalledOnce();
  expect(onClose).toHaveBeenCalledTimes(kind === "a sheet" ? 1 : 0);

  rerender(draw({ onSelect }));
  press("Paid by, Visa");
  fireEvent.click(screen.getAllByRole("radio", { name: "Cash" })[0]);
  expect(onSelect.mock.calls).toEqual([[options[1]]]);
  expect(model.method).toEqual(options[0]);
});

test("the form's model gets the time's label and the whole restaurant", async () => {
  layOutLists();
  const model = new Model();
  const { store, rerender } = renderWidget(null);
  prepare(store);
  rerender(
    <KVForm model={model} name="visit">
      <KVForm.TimeInput keyName="time" label="Time" />
      <KVForm.LocationInput keyName="restaurant" label="Select Location" />
      <KVForm.LocationInput keyName="nextRestaurant" label="And the next" />
    </KVForm>,
  );
  press("Time");
  fireEvent.click(screen.getByRole("radio", { name: "12:30 PM" }));
  expect(model.time).toBe("12:30 PM");

  press("Select Location");
  expect(store.user.userProfileModel.isChangeLocationModalOpen).toBe(true);
  fireEvent.click(await screen.findByRole("button", { name: "SELECT Phoenix Biltmore" }));
  expect(model.restaurant).toMatchObject({ contactDetail: { address: { city: "Phoenix" } } });
  expect(model.nextRestaurant).toBeNull();
  expect(store.user.userProfileModel.isChangeLocationModalOpen).toBe(false);
  expect(screen.getByRole("button", { name: "Change Location" })).toBeTruthy();
});

function prepare(store: Root) {
  runInAction(() => {
    const menuList = new MenuList(store);
    menuList.orderSettingsModel.isFromContactUsPage = true;
    menuList.orderSettingsModel.setRestaurantSearchResultsData(listedRestaurants("PQ"));
    store.menuList = menuList;
  });
}
