import { t } from "./texts";

const textKeys: Readonly<Record<string, string>> = {
  lunch: "text.restdetails.hours.lunch",
  dinner: "text.restdetails.hours.dinner",
  "lounge hours": "text.restdetails.hours.loungehours",
  "online ordering": "text.restdetails.hours.onlineorder",
  curbside: "text.restdetails.hours.curbside",
  "private dining": "text.restdetails.hours.privatedining",
  "tastes and toasts": "text.restdetails.hours.tastesandtoasts",
  "happy hour": "text.restdetails.hours.happyhour",
};

/** Returns the label for a kind of opening hours, such as "Lunch". Keeps unknown kinds. */
export function getTypeName(name: string): string {
  const kind = name.toLowerCase();
  return Object.hasOwn(textKeys, kind) ? t(textKeys[kind], name) : name;
}
