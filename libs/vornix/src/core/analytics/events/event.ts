import type { PlatformUtil } from "../../platform-util";

/** An event as the platform bridge takes it. Without data it is dropped there. */
export type AnalyticsEvent = [kind: string, name: string, data: object | null | undefined];

/** What callers hand over for the data as it is; its members' names are the analytics service's. */
export type Fields = object | null;

export type Text = string | null;
export type Id = string | number | null;

export const event = (name: string, data?: Fields): AnalyticsEvent => [
  "AnalyticsEvent",
  name,
  data,
];
export const formEvent = (name: string, data: object): AnalyticsEvent => [
  "AnalyticsForm",
  name,
  data,
];
export const transactionEvent = (name: string, data: object): AnalyticsEvent => [
  "AnalyticsTransaction",
  name,
  data,
];

/** An event whose whole data its caller makes. */
export const passedOn = (name: string) => (data?: Fields) => event(name, data);

/** An event that says no more than its name. */
export const plain = (name: string) => () => event(name, {});

/** A failure that the guest was told of. */
export const fault = (faultCode?: Id, faultDescription?: Text) =>
  event("errorCode", { faultCode, faultDescription });

/** For the group's own pages, which hand over a record's fields one by one, in this order. */
export const oneByOne =
  <Fields, const Names extends readonly (keyof Fields)[]>(
    build: (fields: Fields) => AnalyticsEvent,
    names: Names,
  ) =>
  (...values: { [Place in keyof Names]?: Fields[Names[Place]] }) =>
    build(Object.fromEntries(names.map((name, place) => [name, values[place]])) as Fields);

type EventTable = Record<string, (...values: never[]) => AnalyticsEvent | null>;

type Operations<Table extends EventTable> = {
  [Name in keyof Table]: (...values: Parameters<Table[Name]>) => void;
};

/**
 * Makes a base class of a table of events: each row becomes an operation of the same name, which
 * sends what the row builds from its arguments.
 */
export function senderOf<Table extends EventTable>(table: Table) {
  class Sender {
    constructor(readonly platformUtil: PlatformUtil) {}

    send(built: AnalyticsEvent | null) {
      if (built) this.platformUtil.dispatchEvent(...built);
    }
  }
  for (const [name, build] of Object.entries(table)) {
    Reflect.set(Sender.prototype, name, function (this: Sender, ...values: never[]) {
      this.send(build(...values));
    });
  }
  return Sender as new (
    platformUtil: PlatformUtil,
  ) => Sender & Operations<Table>;
}
