import type { CommerceOrder } from "vornix/api/types/order-types";
import { t } from "vornix/foundation/texts";

export interface InstructionLine {
  title: string;
  subTitle: string;
}

const dropOffOptions: Record<string, string | undefined> = {
  MEET_AT_MY_DOOR: "Meet at my door",
  LEAVE_AT_DOOR: "Leave at my door",
};

export function instructionLines(order?: CommerceOrder | null): InstructionLine[] {
  const { specialInstruction, shippingGroup } = order ?? {};
  const dropOff = dropOffOptions[shippingGroup?.deliveryDropOffOption ?? ""];
  const lines: [title: string, text?: string | null][] = [
    [t("text.orderconf.thank.complimentry"), complimentaryItems(specialInstruction)],
    [t("text.orderconf.thank.spl.inst"), specialInstruction?.instructionText],
    [t("text.orderconf.thank.occasion"), order?.deliveryOccasion],
    [t("text.orderconf.thank.driver.inst"), order?.driverInstructions],
    ["Delivery Option", dropOff],
  ];
  return lines.flatMap(([title, subTitle]) => (subTitle ? [{ title, subTitle }] : []));
}

const silverware = "Include Silverware (Forks, Knives, Spoons and Napkins)";

/** Members of `specialInstruction` that aren't complimentary items. */
const otherMembers = [
  "instructionText",
  "noOfGuests",
  "silverwareOption",
  "Silverware",
  "contactPerson",
  "contactPhone",
];

/**
 * Lists the requested complimentary items. Their values are texts such as "2 Plates" or "No ice".
 */
function complimentaryItems(instruction: CommerceOrder["specialInstruction"]) {
  const { silverwareOption, ...members } = instruction ?? {};
  const answers = Object.entries(members)
    .filter(([name, answer]) => !otherMembers.includes(name) && typeof answer === "string")
    .map(([, answer]) => String(answer))
    .filter((answer) => !/^[Nn]o/.test(answer))
    .map((answer) => answer.replace(/\d/g, "").trim());
  const isWanted = String(silverwareOption).toLowerCase() === "yes";
  const items = [isWanted ? silverware : "", ...answers].filter(Boolean);
  return items.length > 0 ? `${items.join(", ")}.` : null;
}
