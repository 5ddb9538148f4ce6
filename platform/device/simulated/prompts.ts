import type { Alerts } from "../system";

export interface Prompt {
  title: string;
  message: string;
  choices: string[];
  /** Shows the dialog as a sheet at the bottom of the screen. */
  isSheet?: boolean;
}

/** Shows a dialog, and resolves to the chosen button. */
export type Ask = (prompt: Prompt) => Promise<string>;

export const simulateAlerts = (ask: Ask): Alerts => ({
  async show(title, message, buttons = [{ text: "OK" }]) {
    const choice = await ask({ title, message, choices: buttons.map(({ text }) => text) });
    buttons.find(({ text }) => text === choice)?.onPress?.();
  },
});
