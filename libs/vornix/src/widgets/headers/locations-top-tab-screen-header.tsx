import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "../small/brand-icon";
import { CustomMobileHeader } from "./custom-mobile-header";

interface LocationsTopTabScreenHeaderProps {
  navigation: { goBack(): void };
}

const title = "Select Location";
const subtitle = "for local menu & pricing";

export const LocationsTopTabScreenHeader = ({ navigation }: LocationsTopTabScreenHeaderProps) => (
  <CustomMobileHeader
    leftIcon={<Box boxSize="24px" />}
    onRightIconPress={() => navigation.goBack()}
    rightIcon={<BrandIcon alt="close" height={16} iconName="close-icon-faded" width={16} />}
    rightIconFlex={1}
    title={
      <VStack alignItems="center">
        <Text
          color="locationsTopTabScreenHeaderHeadingTextColor"
          fontWeight={700}
          variant="headerTitle"
        >
          {title}
        </Text>
        <Text
          color="locationsTopTabScreenHeaderSubHeadingTextColor"
          fontSize={14}
          textAlign="center"
        >
          {subtitle}
        </Text>
      </VStack>
    }
  />
);
