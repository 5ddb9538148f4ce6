import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { brand, Stage } from "../../../../../gallery/stage";
import { ArrowIcon } from "./arrow-icon";
import { AuthFooterText } from "./auth-footer-text";
import { CardLayout } from "./card-layout";
import { CurbsideBannerStand } from "./curbside-banner-stand";
import { DownArrow } from "./down-arrow";
import { FullBottomButton } from "./full-bottom-button";
import { LoadingSpinner } from "./loading-spinner";
import { NoReorderView } from "./no-reorder-view";
import { OrDivider } from "./or-divider";
import { Skeleton } from "./skeleton";
import { SvgWithCenteredText } from "./svg-with-centered-text";

const ignore = () => {};

export const Drawings = () => (
  <Stage>
    <HStack alignItems="center" space={4}>
      {["left", "right", "up", "down"].map((direction) => (
        <ArrowIcon key={direction} direction={direction} stroke="secondary.300" />
      ))}
      <DownArrow />
      {["1", "12", "128"].map((number) => (
        <SvgWithCenteredText
          key={number}
          fontSize={12}
          height={8}
          iconName="location-pin"
          textData={number}
          width={8}
        />
      ))}
      <Box h={8} w={8}>
        <LoadingSpinner />
      </Box>
    </HStack>
    <Skeleton h={8} rounded="md" />
    <OrDivider inHowMobilePay />
    <CardLayout p={4}>
      <Text>A card of the account</Text>
    </CardLayout>
    <Center bg="role.section" p={4}>
      <HStack space={4}>
        {["7", "", "12345678"].map((number) => (
          <CurbsideBannerStand
            key={number}
            height={178}
            imageName="curbside-waiting-stand"
            toLeftTag={brand}
            toRightTag="GO"
            waitingNumber={number}
            width={106}
          />
        ))}
      </HStack>
    </Center>
  </Stage>
);

export const Actions = () => (
  <Stage>
    <FullBottomButton buttonAction={ignore} buttonLabel="Create account" />
    <FullBottomButton buttonAction={ignore} buttonLabel="Save" fontSize={20} isDisabled />
    <FullBottomButton
      buttonAction={ignore}
      buttonLabel="Save this address and use it for all of my coming deliveries"
    />
    <AuthFooterText activeText="Create Account" onPress={ignore} passiveText="New user?" />
    <AuthFooterText
      activeText="Send the message once more"
      onPress={ignore}
      passiveText="Didn’t you receive the mail that we sent?"
    />
    <OrDivider />
  </Stage>
);

export const Empty = () => (
  <Stage>
    <Box h={64}>
      <NoReorderView />
    </Box>
  </Stage>
);
