import type { ReactNode } from "react";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { LinkComp } from "vornix/widgets/tracking/link-comp";

interface MessagePageProps {
  title: string;
  children: ReactNode;
}

/** A page with only a message and a link to the home page. */
export const MessagePage = ({ title, children }: MessagePageProps) => (
  <VStack alignItems="center" px={6} py={16} space={4}>
    <Text aria-level={1} fontSize={28} role="heading" textAlign="center">
      {title}
    </Text>
    <Text textAlign="center">{children}</Text>
    <LinkComp href="/home">
      <Text underline>All our pages</Text>
    </LinkComp>
  </VStack>
);
