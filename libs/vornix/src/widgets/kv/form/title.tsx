/*
 * Draws a heading with an optional star and an optional info icon whose popover explains it. The
 * heading's text goes through `renderText`, and the explanation is looked up by its key once the
 * popover's content renders.
 */
import { hasText, t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";
import { BrandIcon } from "../../small/brand-icon";
import { PopoverWrapper } from "../../tooltips/popover-wrapper";
import { KVText } from "../kv-text";
import { renderText } from "../resource-text";
import { useAtBreakpoint } from "../use-at-breakpoint";

interface TitleProps {
  children?: string;
  i18nKey?: string;
  /**
   * The star is hidden from screen readers. The non-breaking space before it keeps it on the same
   * line as the last word.
   */
  isRequired?: boolean;
  /**
   * The key of an explanation in the resource bundle. Without such a text, the info icon is hidden.
   */
  infoRB?: string;
}

/**
 * `hasText` is checked before the icon is drawn because `Explanation` falls back to an empty text,
 * which would leave an empty popover.
 */
export const Title = ({ children, i18nKey, isRequired, infoRB }: TitleProps) => (
  <HStack alignItems="center" space={1}>
    <KVText.Title aria-level={2} flexShrink={1} role="heading">
      {renderText(children, i18nKey)}
      {isRequired && (
        <Text aria-hidden color="light.125">
          {"\u00a0*"}
        </Text>
      )}
    </KVText.Title>
    {infoRB && hasText(infoRB) ? (
      <PopoverWrapper
        maxW="340px"
        placement="bottom"
        popoverBackgroundColor="info.50"
        popoverContent={<Explanation textKey={infoRB} />}
        triggerElement={<BrandIcon alt="info" height={20} iconName="info-icon" width={20} />}
      />
    ) : null}
  </HStack>
);

/**
 * Holds the breakpoint hook, so a title without an explanation doesn't call it.
 */
function Explanation({ textKey }: { textKey: string }) {
  // The variant and the width change at the same breakpoint: "caption" goes with 231, and from
  // `lg` up "bodyM" goes with 310.
  const variant = useAtBreakpoint<VariantName>({ base: "caption", lg: "bodyM" });
  return (
    <KVText color="light.200" variant={variant} width={{ base: 231, lg: 310 }}>
      {t(textKey, "")}
    </KVText>
  );
}
