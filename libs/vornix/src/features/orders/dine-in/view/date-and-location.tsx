import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { displayDateDIPO } from "vornix/foundation/dates";
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { SectionBand } from "./section-band";
import { useDineInOrder } from "./use-dine-in-order";

/** The restaurant's address and today's date. */
export const DateAndLocation = observer(function DateAndLocation() {
  const { location } = useDineInOrder().dineInConfirmationModel;
  const { restaurantName, address1, address2, city, state, zip } = location;
  const region = [state, zip].filter(Boolean).join(" ");
  const isApp = useIsPhoneApp();
  const isNarrow = useIsNarrow();
  const isRow = !isApp && !isNarrow;
  return (
    <VStack>
      {isApp && <SectionBand title="Dine in Details" />}
      <Box direction={isRow ? "row" : "column"} p={4} space={5}>
        <Fact flex={isRow ? 1 : undefined} iconName="location-for-header" title="Location">
          <Text color="primary.100" fontSize={16} fontWeight={500} lineHeight={5}>
            {restaurantName}
          </Text>
          <Line>{[address1, address2].filter(Boolean).join(", ")}</Line>
          <Line>{[city, region].filter(Boolean).join(", ")}</Line>
        </Fact>
        {isRow && <Divider bg="themeSectionSeparator" orientation="vertical" />}
        <Fact flex={isRow ? 1 : undefined} iconName="date" title="Date">
          <Line>{displayDateDIPO()}</Line>
        </Fact>
      </Box>
    </VStack>
  );
});

const Line = ({ children }: { children: string }) => (
  <Text color="role.text" lineHeight={5}>
    {children}
  </Text>
);

interface FactProps extends Pick<BoxProps, "flex"> {
  iconName: IconName;
  title: string;
  children: ReactNode;
}

const Fact = ({ flex, iconName, title, children }: FactProps) => (
  <HStack flex={flex} space={3}>
    <Center bg="primary.100" boxSize="40px" rounded="full">
      <BrandIcon fill="white" height={20} iconName={iconName} width={20} />
    </Center>
    <VStack flex={1} space={0.5}>
      <Text color="role.muted" fontSize={13} lineHeight={4}>
        {title}
      </Text>
      {children}
    </VStack>
  </HStack>
);
