import type { OwnComponents } from "../../layer-components";
import { accordionDetails, accordionSummaries } from "../../shared/accordions";
import { boxes } from "../../shared/boxes";
import { rows } from "../../shared/containers";

const { locationSearchSearchThisArea } = rows;

/** The row over the map that holds "search this area". */
export const mapSearch: OwnComponents = { HStack: { variants: { locationSearchSearchThisArea } } };

/** The rounded accordions of a dish's choices, and the empty cart's dialog. */
export const roundedChoices: OwnComponents = {
  AccordionDetails: { variants: accordionDetails },
  AccordionSummary: { variants: accordionSummaries },
  Box: { variants: { emptyCartModalRadius: boxes.emptyCartModalRadius } },
};
