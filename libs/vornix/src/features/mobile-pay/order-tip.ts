import { runInAction } from "mobx";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";
import type { Root } from "vornix/core/root";
import { handle } from "vornix/foundation/handle";
import type { GratuityModel } from "../checkout/forms/gratuity-model";

/* An order may wait at its payment while its guest pays a check, and both have one model of the tip. */

const key = storageKeys.GRATUITY_INFO;

const choiceIn = ({
  _addGratuity,
  _selectedTipPercentage,
  showCustomAmount,
  customAmount,
}: GratuityModel) => ({ _addGratuity, _selectedTipPercentage, showCustomAmount, customAmount });

/** What the guest has chosen for their order, while the model serves a check. */
const setAside = new WeakMap<GratuityModel, ReturnType<typeof choiceIn>>();

/**
 * From now on the guest chooses the tip of a check. What is kept stays the order's, for the visit may
 * also end with the app, and on the site it ends with the page.
 */
export async function setOrderTipAside({ payment, platformUtil }: Root) {
  const model = payment?.gratuityModel;
  if (!model || setAside.has(model)) return;
  setAside.set(model, choiceIn(model));
  await handle(platformUtil.releasePersisted(key, model));
}

/** The model is the order's again. */
export async function takeOrderTipBack({ gratuityModel: model }: { gratuityModel: GratuityModel }) {
  const choice = setAside.get(model);
  if (!choice) return;
  setAside.delete(model);
  runInAction(() => Object.assign(model, choice));
  await handle(model.platformUtil.hydrateUsingSessionStorage(key, model));
}

/** Forgets the session, all but the tip of the order. */
export async function clearSession(platformUtil: PlatformUtil) {
  const [, tip] = await handle(platformUtil.getFromSessionStorage(key));
  await platformUtil.clearSessionStorage();
  if (tip) await platformUtil.saveInSessionStorage(key, tip);
}
