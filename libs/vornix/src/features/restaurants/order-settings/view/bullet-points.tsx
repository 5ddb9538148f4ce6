import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

export const BulletPoints = ({ points }: { points: readonly string[] }) =>
  points.map((point) => (
    <HStack key={point} space={2}>
      <Text aria-hidden variant="orderTypeSectionPointText">
        {"\u2022"}
      </Text>
      <Text flex={1} variant="orderTypeSectionPointText">
        {point}
      </Text>
    </HStack>
  ));
