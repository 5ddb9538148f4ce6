import type { TimeModel } from "vornix/features/cart/times/time-model";

export const isAsapOffered = ({ isAsapEnabled, isAsapCutOffReached }: TimeModel) =>
  isAsapEnabled && !isAsapCutOffReached;

/** Also as long as the guest hasn't said anything else. */
export const isAsapChosen = (timeModel: TimeModel) =>
  isAsapOffered(timeModel) && timeModel.isAsapOptionSelected !== false;

export interface AsapChoice {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

/** As soon as possible, or at a time of the guest's choice; null where only the latter is offered. */
export function asapChoices(timeModel: TimeModel): [AsapChoice, AsapChoice] | null {
  if (!isAsapOffered(timeModel)) return null;
  const isAsap = isAsapChosen(timeModel);
  const choice = (label: string, isWanted: boolean) => ({
    label,
    isChosen: isAsap === isWanted,
    onPress: () => {
      timeModel.isAsapOptionSelected = isWanted;
    },
  });
  return [choice("ASAP", true), choice("Scheduled", false)];
}
