import type { ReactNode } from "react";
import { Visibility } from "vornix/api/types/wine-locker-types";
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { LockerDetails } from "../wine-locker-model";

interface LockerBannerProps {
  fileName: string;
  height: number;
  locker?: LockerDetails;
  /** The text with the number of bottles. */
  count: string;
  children?: ReactNode;
}

/** The locker's name and number of bottles, over a picture. */
export function LockerBanner({ fileName, height, locker, count, children }: LockerBannerProps) {
  const isPublic = locker?.visibility === Visibility.Public;
  return (
    <Box bg="role.dark" height={`${height}px`} justifyContent="flex-end" overflow="hidden">
      <Box bottom={0} left={0} position="absolute" right={0} top={0}>
        <BrandImage alt="" fileName={fileName} height="100%" resizeMode="cover" width="100%" />
      </Box>
      <HStack p={4} space={2}>
        <BrandIcon
          alt={isPublic ? "public" : "private"}
          height={20}
          iconName={isPublic ? "wine-locker-header-unlock" : "wine-locker-header-lock"}
          width={20}
        />
        <VStack flexShrink={1} maxWidth="60%" space={0.5}>
          <Text color="white" fontSize={20} role="heading" variant="title">
            {locker?.name}
          </Text>
          {count ? (
            <Text color="white" fontSize={14}>
              {count}
            </Text>
          ) : null}
        </VStack>
      </HStack>
      {children}
    </Box>
  );
}
