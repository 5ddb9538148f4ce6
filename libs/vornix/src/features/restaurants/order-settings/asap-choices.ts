import type { TimeModel } from "vornix/features/cart/times/time-model";

export const isAsapOffered = ({ isAsapEnabled, isAsapCutOffReached }: TimeModel) =>
  isAsapEnabled && !isAsapCutOffReached;

/** True if ASAP is offered, unless "Scheduled" is chosen. */
export const isAsapChosen = (timeModel: TimeModel) =>
  isAsapOffered(timeModel) && timeModel.isSoonestChosen !== false;

export interface AsapChoice {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

/** The choices "ASAP" and "Scheduled". Null if ASAP isn't offered. */
export function asapChoices(timeModel: TimeModel): [AsapChoice, AsapChoice] | null {
  if (!isAsapOffered(timeModel)) return null;
  const isAsap = isAsapChosen(timeModel);
  const choice = (label: string, isWanted: boolean) => ({
    label,
    isChosen: isAsap === isWanted,
    onPress: () => {
      timeModel.choice.isSoonest = isWanted;
    },
  });
  return [choice("ASAP", true), choice("Scheduled", false)];
}
