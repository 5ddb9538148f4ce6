import type { ReactNode } from "react";
import type { MenuIndicator } from "vornix/features/menu/item/indicators";
import { t } from "vornix/foundation/texts";
import { Image } from "vornix/ui/elements/image";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { CustomTooltipWrapper } from "vornix/widgets/tooltips/custom-tooltip-wrapper";

interface BadgesProps {
  badges?: readonly MenuIndicator[] | null;
  sodium?: MenuIndicator | null;
  /** The size of the icons of `badges`, as a size token. */
  size: number;
}

/** A dish's badges, such as "spicy", with their explanations. */
export function Badges({ badges, sodium, size }: BadgesProps) {
  const all = [...(badges ?? []), ...(sodium ? [sodium] : [])];
  if (!all.length) return null;
  const meanings = all.map(({ tooltipText }) => tooltipText).filter(Boolean);
  return (
    <Popover
      hasArrow
      placement="top left"
      trigger={(trigger) => (
        <Pressable
          accessibilityLabel={meanings.join(", ") || t("accessibility.popover.tooltip", "tooltip")}
          flexShrink={1}
          hitSlop={10}
          justifyContent="center"
          minH="24px"
          minW="24px"
          {...trigger}
        >
          <HStack alignItems="center" space={1}>
            {badges?.map((badge) => (
              <Explained key={badge.indicatorCode} {...badge}>
                <BadgeIcon size={size} {...badge} />
              </Explained>
            ))}
            {sodium && (
              <Explained {...sodium}>
                <BrandImage alt="" fileName="sodium-indicator" {...narrowing} h={5} w={5} />
              </Explained>
            )}
          </HStack>
        </Pressable>
      )}
    >
      <PopoverContent
        bg="menuListTooltipBg"
        p={3}
        radiusValue={5}
        variant="popoverRadius"
        width={{ base: "228px", md: "232px" }}
      >
        <VStack space={2}>
          {meanings.map((meaning) => (
            <Text color="tooltipTextColor" fontSize="xs" key={meaning}>
              {meaning}
            </Text>
          ))}
        </VStack>
      </PopoverContent>
    </Popover>
  );
}

/** Gives a badge a tooltip in wide windows of the site. */
function Explained({ tooltipText, children }: MenuIndicator & { children: ReactNode }) {
  const isNarrow = useIsNarrow();
  if (useIsPhoneApp() || isNarrow || !tooltipText) return children;
  return (
    <CustomTooltipWrapper label={tooltipText} width="232px">
      {children}
    </CustomTooltipWrapper>
  );
}

/** Lets the icons shrink if a narrow card has many of them. */
const narrowing = { flexShrink: 1, resizeMode: "contain" } as const;

const BadgeIcon = ({ indicatorCode, iconUrl, size }: MenuIndicator & { size: number }) => (
  <Image
    {...narrowing}
    boxSize={size}
    rounded={indicatorCode.includes("Sodium") ? 0 : "full"}
    source={{ uri: iconUrl }}
  />
);
