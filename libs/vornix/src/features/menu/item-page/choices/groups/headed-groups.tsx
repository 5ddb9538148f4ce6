import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { Color } from "vornix/ui/style/style-types";
import type { PropertyProps } from "../choice-props";
import { OptionStrip } from "./option-strip";
import { ValidationErrorMessage } from "./validation-error-message";

interface HeadedGroupProps extends PropertyProps {
  /** The selected options, shown after the name. */
  summary?: string;
  lineColor: Color;
  children: ReactNode;
}

/** A group within an option, with a heading, and a line if another group follows. */
const HeadedGroup = ({ summary, lineColor, children, ...property }: HeadedGroupProps) => (
  <Box width="100%">
    <Text
      fontSize={16}
      fontWeight={500}
      mt={5}
      mx={4}
      noOfLines={summary === undefined ? undefined : 1}
    >
      {property.name}
      {summary && <Text fontSize={12} fontWeight={300}>{` (${summary})`}</Text>}
    </Text>
    {children}
    <ValidationErrorMessage {...property} />
    {!property.isLast && <Divider bg={lineColor} mt={5} mx={4} width="auto" />}
  </Box>
);

/** A group within an option, with a row of options under its heading. */
export const CarouselWithHeader = observer(function CarouselWithHeader(property: PropertyProps) {
  const { showListItemWithAccordion } = useMenuList().menuDetailModel;
  return (
    <HeadedGroup
      {...property}
      lineColor="carouselBorderColor"
      summary={showListItemWithAccordion ? (property.selectedDescription ?? "") : undefined}
    >
      <OptionStrip
        gaps={{ mx: 1, my: 5 }}
        options={property.options}
        renderItem={property.renderItem}
      />
    </HeadedGroup>
  );
});

/** A group within an option, with a list of options under its heading. */
export const ListItemWithHeader = (property: PropertyProps) => (
  <HeadedGroup {...property} lineColor="themeSectionSeparator">
    <HStack flexWrap="wrap" p={4}>
      {property.options.map((option) => (
        <Box key={option.id} py={1} width={{ base: "100%", lg: "50%" }}>
          {property.renderItem(option)}
        </Box>
      ))}
    </HStack>
  </HeadedGroup>
);
