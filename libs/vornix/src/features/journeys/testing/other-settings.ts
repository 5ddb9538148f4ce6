import type { Random } from "../../../../../../sandbox/frame/random";
import type { Sandbox } from "../../../../../../sandbox/sandbox";

/** Settings that no brand of the sandbox has. */
const unknownToSandbox = [
  "defaultSilverwareValue",
  "disableMenuSearchForApp",
  "hideCaloriesInMenuList",
  "hideDisabledOrderOnlineCTA",
  "hideRestOfTheBrands",
  "isLoginDisabled",
  "showSilverwareYesOptionFirst",
];

/** The share of on/off settings that are changed. */
const share = 0.15;

function otherThan(value: unknown): unknown[] {
  if (typeof value === "boolean") return [!value, undefined];
  return [value === "true" ? "false" : "true", "", undefined];
}

/**
 * Changes some of the on/off settings of the brand and its restaurants at random. They become
 * inverted, empty or missing, and stay so.
 */
export function changeSettings(sandbox: Sandbox, random: Random, note: (text: string) => void) {
  const settings = new Map<string, unknown>();
  function settingOf(name: string, usual: unknown) {
    if (!settings.has(name)) {
      const others = otherThan(usual);
      const isChanged = random() < share;
      settings.set(name, isChanged ? others[Math.floor(random() * others.length)] : usual);
      if (isChanged) note(`${name} is ${JSON.stringify(settings.get(name))}`);
    }
    return settings.get(name);
  }
  const handle = sandbox.handle.bind(sandbox);
  sandbox.handle = async (request) => {
    const response = await handle(request);
    if (!response.body.startsWith("{")) return response;
    const isOfBrand = request.url.includes("/config/appinit");
    const body = JSON.parse(response.body, function (this: object, name, value) {
      if (isOfBrand && name === "configs") {
        for (const other of unknownToSandbox) value[other] = settingOf(other, undefined);
      }
      const isSwitch = value === "true" || value === "false" || typeof value === "boolean";
      const isSetting = isOfBrand || "onlineTogoEnabled" in this;
      return isSwitch && isSetting ? settingOf(name, value) : value;
    });
    return { ...response, body: JSON.stringify(body) };
  };
}
