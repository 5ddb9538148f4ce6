import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { HorizontalLine } from "vornix/widgets/small/horizontal-line";

export const SectionHeader = ({ sectionName }: { sectionName: string }) => (
  <Text aria-level={2} fontSize={{ base: 24, md: 36 }} pt={8} {...heading}>
    {sectionName}
  </Text>
);

export const SubSectionHeader = ({ subCategoryName }: { subCategoryName: string }) => (
  <HStack alignItems="center" py={5} space={4}>
    <HorizontalLine flex={1} maxWidth="100%" mx={0} />
    <Text aria-level={3} flexShrink={1} fontSize={{ base: 18, md: 24 }} {...heading}>
      {subCategoryName}
    </Text>
    <HorizontalLine flex={1} maxWidth="100%" mx={0} />
  </HStack>
);

const heading = {
  color: "reorderHeadingsText",
  fontFamily: "headingSecondary",
  role: "heading",
  textAlign: "center",
  textTransform: "uppercase",
} as const;
