import { memo, type ReactNode } from "react";
import type { SkuView } from "vornix/features/menu/item/views";
import { hasText, t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import {
  Accordion,
  AccordionDetails,
  AccordionItem,
  AccordionSummary,
  useAccordionItem,
} from "vornix/ui/overlay/accordion";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { SkuSelectorItem } from "./sku-selector-item";

interface SkuSelectorProps {
  name: string;
  selectedDescription?: string;
  isMandatory?: boolean;
  isDefaultExpanded?: boolean;
  skus: readonly SkuView[];
  onSkuPress: (id: string) => void;
  showRequiredLabel?: boolean;
  /** Replaces "(Required)" with "(Order with server)". */
  overridePortionSelectionTitle?: boolean;
}

const hint = "text.portion_size_subtext";

/** The size selector, the first step in customizing a dish. */
export const SkuSelector = memo(function SkuSelector(props: SkuSelectorProps) {
  const { skus, onSkuPress, isMandatory = true, isDefaultExpanded = true } = props;
  const Row = useIsPhoneApp() ? PhoneRow : TwoColumns;
  const bg = isMandatory ? "configOptionsAccordionBackground" : "white";
  const rule = isMandatory ? {} : ({ borderBottomWidth: 1, borderColor: "#C0C0C0" } as const);
  return (
    <Accordion isMandatory={isMandatory} variant="skuSelectorAccordion" width="100%">
      <AccordionItem isDefaultExpanded={isDefaultExpanded}>
        <AccordionSummary
          _expanded={{ bg }}
          _hover={{ bg }}
          bg={bg}
          isMandatory={isMandatory}
          px={4}
          py={3}
          variant="skuSelectorSummary"
          {...rule}
        >
          <Heading {...props} isMandatory={isMandatory} />
          <Arrow isMandatory={isMandatory} />
        </AccordionSummary>
        <AccordionDetails
          bg="mobileAppAuthBg"
          isMandatory={isMandatory}
          px={0}
          py={4}
          space={3}
          variant="skuSelectorDetails"
        >
          {hasText(hint) && <Text px={4}>{t(hint)}</Text>}
          <Row>
            {skus.map(({ id, price, ...sku }) => (
              <Box key={id} width={40}>
                <SkuSelectorItem {...sku} onPress={() => onSkuPress(id)} />
              </Box>
            ))}
          </Row>
        </AccordionDetails>
      </AccordionItem>
    </Accordion>
  );
});

const PhoneRow = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal px={4} showsHorizontalScrollIndicator={false}>
    <HStack role="radiogroup" space={3}>
      {children}
    </HStack>
  </ScrollView>
);

/** Wraps the sizes on the site, because a mouse can't drag the row. */
const TwoColumns = ({ children }: { children: ReactNode }) => (
  <HStack flexWrap="wrap" maxWidth="332px" mx={4} role="radiogroup" space={3}>
    {children}
  </HStack>
);

function Heading(props: SkuSelectorProps) {
  const { name, selectedDescription, isMandatory, overridePortionSelectionTitle } = props;
  return (
    <Box flex={1}>
      <HStack flexWrap="wrap" space={1.5}>
        <Text isMandatory={isMandatory} variant="skuMenuItemDetailsPropertyAccordionHeading">
          {`1. ${name}`}
        </Text>
        {props.showRequiredLabel && (
          <Text
            isMandatory={isMandatory}
            textTransform="capitalize"
            variant="menuItemDetailsIsRequiredMark"
          >
            {overridePortionSelectionTitle
              ? t("label.sku.heading.order_with_your_server", "(Order with server)")
              : "(Required)"}
          </Text>
        )}
      </HStack>
      {selectedDescription ? (
        <Text
          isDefaultExpanded={isMandatory}
          isMandatory={isMandatory}
          variant="menuDetailPropertyAccordionDescription"
        >
          {selectedDescription}
        </Text>
      ) : null}
    </Box>
  );
}

function Arrow({ isMandatory }: { isMandatory: boolean }) {
  const { isExpanded } = useAccordionItem();
  const isNarrow = useIsNarrow();
  return (
    <ArrowIcon
      direction={isExpanded ? "up" : "down"}
      height={isNarrow ? 11 : 16}
      stroke={isMandatory ? "#ffffff" : "#821A2E"}
      width={isNarrow ? 5 : 7}
    />
  );
}
