import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";

interface PoliteNoticeProps {
  title?: string;
  desc?: string;
}

export function PoliteNotice({ title, desc }: PoliteNoticeProps) {
  if (!title || !desc) return null;
  return (
    <Box px={{ base: 6, lg: 84 }} py={6} space={2}>
      <Text aria-level={2} role="heading" variant="restaurantDetails_PoliteNotice_Title">
        {title}
      </Text>
      <Text variant="restaurantDetails_PoliteNotice_Desc">{desc}</Text>
    </Box>
  );
}
