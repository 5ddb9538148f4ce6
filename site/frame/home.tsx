import { observer } from "mobx-react-lite";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { MenuLinks } from "vornix/features/header/web/menu-links";
import { siteMenu } from "vornix/features/header/web/site-menu";
import { useSiteSettings } from "vornix/features/header/web/use-site-settings";
import { PrerenderedHero } from "vornix/features/menu/web/listing/hero-picture";
import { getEnvProps } from "vornix/foundation/environment";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { conceptCode } from "../environment";

export const Home = observer(function Home() {
  const settings = useSiteSettings();
  return (
    <>
      <PrerenderedHero attributes={settings} />
      <VStack alignItems="center" alignSelf="center" px={2} py={10} space={6}>
        <Text aria-level={1} fontSize={28} role="heading">
          {getEnvProps().APP_NAME}
        </Text>
        <MenuLinks color="role.heading" groups={siteMenu(conceptCode, settings)} />
      </VStack>
      <BrandFooter />
    </>
  );
});
