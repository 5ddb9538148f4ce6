import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";

export interface ScreenToComeProps {
  /** What guests call the screen. */
  name: string;
  navigation?: { canGoBack(): boolean; goBack(): void };
}

const line = "We are still preparing this page.";
const back = "GO BACK";

/** Says plainly that a screen isn't there yet, and leads back to where the guest came from. */
export const ScreenToCome = ({ name, navigation }: ScreenToComeProps) => (
  <Center bg="role.page" flex={1} px={8}>
    <BrandImage alt="" boxSize="120px" fileName="brand-circle" />
    <Text
      accessibilityRole="header"
      color="role.heading"
      fontSize={24}
      fontWeight={500}
      mt={6}
      textAlign="center"
    >
      {name}
    </Text>
    <Text color="role.muted" mt={2} textAlign="center">
      {line}
    </Text>
    {navigation?.canGoBack() && (
      <Button mt={8} onPress={() => navigation.goBack()} px={8} variant="outline">
        {back}
      </Button>
    )}
  </Center>
);
