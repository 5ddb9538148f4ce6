import type { ReactNode } from "react";
import { hasText, t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import {
  Accordion,
  AccordionDetails,
  AccordionItem,
  AccordionSummary,
  useAccordionItem,
} from "vornix/ui/overlay/accordion";
import { StyledHtml } from "./styled-html";

interface KVAccordionProps {
  /** The prefix of the questions' text keys. The question's number follows the prefix. */
  titleKey?: string;
  summaryKey?: string;
  /** The highest number of a question. Numbers without a text are left out. */
  itemCount?: number;
  /** Shown beside each question that has an answer. */
  icon?: ReactNode;
  /** How many degrees the icon turns while the answer is open. */
  iconRotation?: string;
}

/** Questions from the resource bundle, whose answers open below them. */
export function KVAccordion(props: KVAccordionProps) {
  const { titleKey, summaryKey, itemCount = 0, icon, iconRotation = "45" } = props;
  const numbers = Array.from({ length: itemCount }, (_, index) => index + 1);
  const asked = numbers.filter((number) => hasText(`${titleKey}${number}`));
  return (
    <Accordion alignSelf="stretch">
      {asked.map((number) => (
        <Box
          key={number}
          borderBottomWidth={number === asked.at(-1) ? 0 : 1}
          borderColor="light.175"
        >
          <Question
            answerKey={`${summaryKey}${number}`}
            icon={icon}
            iconRotation={iconRotation}
            question={t(`${titleKey}${number}`, "")}
          />
        </Box>
      ))}
    </Accordion>
  );
}

interface QuestionProps extends Pick<KVAccordionProps, "icon" | "iconRotation"> {
  question: string;
  answerKey: string;
}

function Question({ question, answerKey, icon, iconRotation }: QuestionProps) {
  if (!hasText(answerKey))
    return (
      <Box py={3}>
        <StyledHtml html={question} variant="hyperlink" />
      </Box>
    );
  return (
    <AccordionItem>
      <AccordionSummary minH="48px" py={3}>
        <Box flex={1}>
          <StyledHtml html={question} variant="textM_Dark" />
        </Box>
        {icon && <TurningIcon degrees={iconRotation}>{icon}</TurningIcon>}
      </AccordionSummary>
      <AccordionDetails pl={0}>
        <StyledHtml html={t(answerKey, "")} variant="textM_Light" />
      </AccordionDetails>
    </AccordionItem>
  );
}

function TurningIcon({ degrees, children }: { degrees?: string; children: ReactNode }) {
  const rotate = `${useAccordionItem().isExpanded ? degrees : 0}deg`;
  return <Box style={{ transform: [{ rotate }] }}>{children}</Box>;
}
