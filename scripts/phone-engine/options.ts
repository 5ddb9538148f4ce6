/*
 * Turns the command line into the platform, the brand, the time and the ordered steps of a run.
 * `parse` splits the arguments, and `readOptions` then checks and converts the values. Whatever is
 * wrong goes to `fail`, mostly together with the usage text.
 */
import { parseArgs } from "node:util";
import { quietAfternoon } from "../../e2e/clock";
import { brands, type ConceptCode } from "../../environment/brands";
import { fail } from "../lib/prepare.mjs";
import type { StepName } from "./messages";

const usage = `node --import tsx scripts/phone-engine/main.mts android|ios [options] [steps]
  --brand DZ             another brand than PQ
  --first-use            a new phone, with the app's introduction
  --known                the phone of a guest who has ordered before
  --now TIME             the time of phone and services, such as 2027-05-12T21:30-04:00;
                         by default an afternoon on which all restaurants are open
  --verbose              also prints requests and the app's log
Steps, in their order:
  --link "/menu/soups"   opens a link to the app
  --tap "More"           presses the element with this text or accessibility label; "Yes#1" the second one
  --read "Thank you"     fails unless this text is on the screen, or comes within 15 seconds`;

const platforms = ["android", "ios"] as const;
/**
 * Each name must also be an option in `parse`, or it could never become a step.
 */
const stepNames = ["link", "tap", "read"] as const;

export interface Step {
  step: StepName;
  value: string;
}

export function readOptions(args: string[]) {
  const { values, positionals, tokens } = parse(args);
  const platform = platforms.find((name) => name === positionals[0]);
  if (!platform || positionals.length > 1) return fail(usage);
  const brand = values.brand.toUpperCase() as ConceptCode;
  // The brand was put in capitals before, so `--brand dz` finds `DZ`.
  if (!Object.hasOwn(brands, brand)) fail(`The brands are ${Object.keys(brands).join(", ")}.`);
  const now = values.now === undefined ? quietAfternoon() : new Date(values.now);
  // `new Date` doesn't throw on unreadable text such as "noon", but gives a date whose time is
  // NaN.
  if (Number.isNaN(now.getTime())) fail(usage);
  // The parsed values are grouped by option and lose the order between them. For `--tap A --read B
  // --tap C` they hold the taps A and C and the read B, while the tokens keep tap, read, tap.
  const steps = tokens.flatMap((token): Step[] => {
    const step = token.kind === "option" && stepNames.find((name) => name === token.name);
    return step ? [{ step, value: token.value as string }] : [];
  });
  // The later fields replace the raw texts of `brand` and `now` by the checked brand and the date.
  return { ...values, platform, brand, now, steps };
}

function parse(args: string[]) {
  try {
    return parseArgs({
      args,
      allowPositionals: true,
      tokens: true,
      options: {
        brand: { type: "string", default: "PQ" },
        "first-use": { type: "boolean", default: false },
        known: { type: "boolean", default: false },
        now: { type: "string" },
        verbose: { type: "boolean", default: false },
        link: { type: "string", multiple: true },
        tap: { type: "string", multiple: true },
        read: { type: "string", multiple: true },
      },
    });
  } catch (error) {
    // `parseArgs` throws on an unknown option or a missing value, and its message names the
    // culprit.
    return fail(`${(error as Error).message}\n${usage}`);
  }
}
