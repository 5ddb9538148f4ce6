import type { Alerts } from "../system";

/** A dialog of the system. The last choice is the one that agrees. */
export interface Prompt {
  title: string;
  message: string;
  choices: string[];
  /** Wallets show a sheet at the lower edge instead. */
  isSheet?: boolean;
}

/** Whoever plays the guest: a test, or a person at the preview. Answers with one of the choices. */
export type Ask = (prompt: Prompt) => Promise<string>;

export const simulateAlerts = (ask: Ask): Alerts => ({
  async show(title, message, buttons = [{ text: "OK" }]) {
    const choice = await ask({ title, message, choices: buttons.map(({ text }) => text) });
    buttons.find(({ text }) => text === choice)?.onPress?.();
  },
});
