import { getEnvProps } from "vornix/foundation/environment";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import { features } from "../routes/features";

/** Every page that can be opened by its path alone. */
const paths = features
  .flatMap(({ routes }) => Object.keys(routes))
  .filter((path) => !path.includes("{") && path !== "/" && path !== "/home");

export const Home = () => (
  <VStack alignItems="center" py={10} space={3}>
    <Text accessibilityRole="header" fontSize={28}>
      {getEnvProps().APP_NAME}
    </Text>
    {paths.map((path) => (
      <LinkComp href={path} key={path}>
        <Text underline>{path}</Text>
      </LinkComp>
    ))}
  </VStack>
);
