/*
 * Shows the form widgets together on a stage, either empty or filled with sample values.
 * `createModel` builds an observable model, `Form` copies the given values over it, and the inputs
 * then read and write it by `keyName`. The dropdown and the bottom sheet share the key "method",
 * so a choice in one also appears in the other.
 */
import { makeAutoObservable } from "mobx";
import type { Root } from "vornix/core/root";
import { KVForm } from "vornix/features/kv-form";
import { MenuList } from "vornix/features/ordering/menu-list";
import { listedRestaurants } from "vornix/features/restaurants/search/testing/listed-restaurants";
import { brand } from "../../../../../gallery/stage";
import { WebStage } from "../../../../../gallery/web-stage";
import { KVBottomSheet } from "./kv-bottom-sheet";
import { KVContainer } from "./kv-container";
import { KVDropdown } from "./kv-dropdown";
import { KVPopoverTooltip } from "./kv-popover-tooltip";
import { KVSpacer } from "./kv-spacer";

/**
 * The fields that `errors` checks. A name that is not listed here, such as "date", gets no error
 * however empty it is.
 */
const texts = ["firstName", "email", "phone", "digits", "comment", "topic"];

/** Creates a form's model. Text fields have an error while they are empty. */
const createModel = () =>
  makeAutoObservable(
    {
      firstName: "",
      email: "ana@example.com",
      phone: "",
      digits: "",
      comment: "",
      topic: "Menu",
      location: null,
      date: null,
      time: "",
      method: null,
      timeSlots: [
        "11:00 AM",
        "11:30 AM",
        "12:00 PM",
        "12:30 PM",
        "01:00 PM",
        "01:30 PM",
        "02:00 PM",
      ],
      formRef: {} as Record<string, unknown>,
      // Keeps the element of each field under the field's name. `formRef` and this method are left
      // out of MobX's tracking by the `false` entries below, so storing an element makes no
      // observer render again.
      setFormRef(element: unknown, field: string) {
        this.formRef[field] = element;
      },
      // MobX turns this getter into a computed value, so the messages follow the fields without
      // any validation call. A new model has errors for "firstName", "phone", "digits" and
      // "comment"; "email" and "topic" start with a text. With the `filled` values, only "phone"
      // and "comment" remain.
      get errors(): Record<string, string> {
        const empty = texts.filter((name) => !Reflect.get(this, name));
        return Object.fromEntries(empty.map((name) => [name, "Please fill in this field"]));
      },
    },
    { formRef: false, setFormRef: false },
  );

/**
 * Gives the stage's store a menu list with sample restaurants. The list is assigned to the store
 * last, once its settings are complete.
 */
function prepare(store: Root) {
  const menuList = new MenuList(store);
  menuList.orderSettingsModel.isFromContactUsPage = true;
  menuList.orderSettingsModel.setRestaurantSearchResultsData(listedRestaurants(brand));
  store.menuList = menuList;
}

/**
 * "Cash" has no icon, so the lists show an option without one beside options that have one.
 */
const methods = ["Visa", "Mastercard", "Gift Card", "Cash"].map((label) => ({
  label,
  icon:
    label === "Cash" ? undefined : { iconName: "card" as const, iconSize: { height: 5, width: 7 } },
}));

/**
 * These keys must match those of the model, since they are copied over its defaults. The date is
 * taken once, when the module loads.
 */
const filled = {
  firstName: "Ana",
  digits: "1234",
  date: new Date(),
  time: "12:30 PM",
  method: methods[0],
};

export const Filled = () => <Form {...filled} />;

/**
 * Each render creates a new model, which drops what was typed. Typing does not cause such a
 * render, because this component is no observer and reads no field itself; keep it so, or hold the
 * model in state.
 */
export function Form(values: object) {
  const model = Object.assign(createModel(), values);
  return (
    <WebStage prepare={prepare}>
      <KVForm model={model} name="gallery">
        <KVForm.Title isRequired>Contact Details</KVForm.Title>
        <KVForm.Body>
          <KVContainer.FormGrid>
            <KVForm.TextInput isRequired keyName="firstName" label="First Name" />
            <KVForm.EmailInput isRequired keyName="email" label="Email" />
            <KVForm.NumberInput
              InputRightElement={
                <KVPopoverTooltip
                  bodyText={{ i18Key: "", defaultValue: "They stand on the front of the card." }}
                  placement="bottom right"
                />
              }
              keyName="digits"
              label="Last 4 digits"
              maxLength={4}
            />
          </KVContainer.FormGrid>
          <KVSpacer />
          <KVForm.ChipSet
            chips={["Menu", "Service", "Something else", "Website"]}
            keyName="topic"
          />
          <KVSpacer />
          <KVForm.LocationInput keyName="location" label="Select Location" />
          <KVSpacer size="lg" />
          <KVContainer.FormGrid>
            <KVForm.DateInput isRequired keyName="date" label="Date of Visit" />
            <KVForm.TimeInput keyName="time" label="Time of Visit" />
            <KVDropdown dropdownOptions={methods} keyName="method" model={model} title="Payment" />
            <KVBottomSheet.List
              keyName="method"
              model={model}
              options={methods}
              title={{ i18Key: "", defaultValue: "The same in a sheet" }}
            />
          </KVContainer.FormGrid>
          <KVForm.TextArea keyName="comment" label="Comment" maxLength={2000} />
        </KVForm.Body>
      </KVForm>
    </WebStage>
  );
}
