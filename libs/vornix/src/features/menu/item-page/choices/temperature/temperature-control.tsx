import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import type { PropertyProps } from "../choice-props";
import { Accordion } from "../groups/accordion";
import { ValidationErrorMessage } from "../groups/validation-error-message";
import { HtmlTemperatureSlider } from "./html-temperature-slider";
import { TemperatureInfo } from "./temperature-info";
import { useTemperatureWarning } from "./use-temperature-warning";

/** The layout of the selected temperature's description if it fits beside the slider. */
const besideScale = {
  alignItems: "center",
  borderColor: "themeSectionSeparator",
  borderLeftWidth: 1,
  flex: 1,
  justifyContent: "center",
} as const;
const aboveFoot = { alignSelf: "flex-end", mb: 6, mr: { base: -4, md: 0 } } as const;

/** A group of temperatures, such as "Medium rare", with a slider to choose one. */
export const TemperatureControl = observer(function TemperatureControl(property: PropertyProps) {
  const { options, title, placeholder, showDescriptionBox } = property;
  const { isDIPO } = useMenuList().menuDetailModel;
  const { warning, select } = useTemperatureWarning(property);
  const fromBelow = options.toReversed();
  const isChild = Boolean(property.parentOptionVariant);
  const hasRoom = !useIsNarrow() && !isChild;
  return (
    <Accordion {...property}>
      <ValidationErrorMessage {...property} />
      <Box bg="selectTemperatureAccordian" px={4} py={4} variant="temperatureSlider">
        {title !== null && (
          <Text color="themeTextColor" mb={2}>
            {title}
          </Text>
        )}
        <HStack justifyContent="space-between" maxWidth={hasRoom ? "966px" : undefined}>
          <HtmlTemperatureSlider
            onChange={select}
            options={fromBelow}
            placeholder={placeholder}
            sliderVal={fromBelow.findIndex(({ isSelected }) => isSelected) + 1}
          />
          {showDescriptionBox && (
            <Box {...(hasRoom ? besideScale : aboveFoot)}>
              <TemperatureInfo isChild={isChild} isDipo={isDIPO} options={options} />
            </Box>
          )}
        </HStack>
        {warning && (
          <Text color="themeTextColor" fontSize={14} fontWeight={500} mt={2}>
            {t("text.temperature.warning", `The kitchen suggests ${warning.to} instead.`, warning)}
          </Text>
        )}
      </Box>
    </Accordion>
  );
});
