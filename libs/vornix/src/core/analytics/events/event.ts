import type { PlatformUtil } from "../../platform-util";

/** Arguments for the platform bridge's `dispatchEvent`. */
export type AnalyticsEvent = [kind: string, name: string, data: object | null | undefined];

/** Event data that is passed on unchanged. */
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

export const eventWithData = (name: string) => (data?: Fields) => event(name, data);

export const eventWithoutData = (name: string) => () => event(name, {});

export const fault = (faultCode?: Id, faultDescription?: Text) =>
  event("errorCode", { faultCode, faultDescription });

/** Lets callers pass the event's fields as separate arguments, in the order of `names`. */
export const separateArguments =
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

/** Creates a base class that has a method for each event of the table. The method sends the event. */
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
