/*
 * Gallery scenes of the location question, once with its default texts and once with long German
 * ones.
 */
import { Stage } from "../../../../../gallery/stage";
import { LocationAccessModal } from "./location-access-modal";

const nothing = () => {};
/**
 * The three actions are required props, so both scenes spread the same idle set.
 */
const actions = {
  leftSubButtonAction: nothing,
  primaryButtonAction: nothing,
  rightSubButtonAction: nothing,
};

export const Question = () => (
  <Stage isScreen>
    <LocationAccessModal displayModal {...actions} />
  </Stage>
);

/**
 * The body repeats one sentence five times, to make the content tall enough to try the scroll view
 * on small screens.
 */
export const LongTexts = () => (
  <Stage isScreen>
    <LocationAccessModal
      displayModal
      {...actions}
      body={"Preise und Verfügbarkeit können je nach Standort abweichen. ".repeat(5)}
      heading="Standortermittlung in den Einstellungen aktivieren"
      leftSubButtonTitle="niemals wieder fragen"
      primaryButtonTitle="Einstellungen für die Standortermittlung öffnen"
      rightSubButtonTitle="vielleicht später"
    />
  </Stage>
);
