import { useStore } from "vornix/core/use-store";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

const heading = "A new drink is here";
const sentence = "Come and try the new flavors with your next meal.";

export function FullScreenPromotion({ goBack }: { goBack: () => void }) {
  const { platformUtil } = useStore();
  const { top, bottom } = useInsets();
  function order() {
    goBack();
    platformUtil.navigateToRoute("/menu");
  }
  return (
    <VStack
      alignItems="center"
      bg="fullHomescreenPromoBg"
      flex={1}
      pb={`${bottom + 12}px`}
      pt={`${top + 48}px`}
    >
      <BrandIcon height={40} iconName="promotion-brand-logo" width={154} />
      <Center flex={1} px={5} space={4} width="100%">
        <Text
          color="menuItemNameColor"
          fontSize="xl"
          role="heading"
          textAlign="center"
          variant="title"
        >
          {heading}
        </Text>
        <Text color="themeGrey" fontSize="lg" fontWeight={300} textAlign="center">
          {sentence}
        </Text>
        <BrandImage
          alt=""
          borderRadius={25}
          fileName="hero-image"
          height="250px"
          resizeMode="cover"
          width="90%"
        />
        <Button
          _text={{ color: "white" }}
          bg="secondary.300"
          onPress={order}
          radiusValue={8}
          variant="borderRadiusValue"
          width="90%"
        >
          ORDER NOW
        </Button>
        <Button _text={{ color: "themeGrey" }} onPress={goBack} variant="ghost" width="90%">
          SKIP
        </Button>
      </Center>
    </VStack>
  );
}
