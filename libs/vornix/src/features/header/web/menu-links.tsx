import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { Color } from "vornix/ui/style/style-types";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import type { MenuGroup } from "./site-menu";

interface LinkStyle {
  color: Color;
  /** Called before the link opens. */
  onPress?: () => void;
}

export const MenuLinks = ({ groups, ...link }: LinkStyle & { groups: MenuGroup[] }) => (
  <HStack flexWrap={{ base: "wrap", md: "nowrap" }} role="navigation">
    {groups.map(({ title, links }) => (
      <VStack key={title} pb={3} px={2} width={{ base: "50%", md: "180px" }}>
        <Text aria-level={2} color={link.color} fontWeight={700} py={2} role="heading">
          {title}
        </Text>
        {links.map((entry) => (
          <MenuLink {...entry} {...link} key={entry.label} />
        ))}
      </VStack>
    ))}
  </HStack>
);

export const MenuLink = ({ label, path, color, onPress }: LinkStyle & MenuGroup["links"][0]) => (
  <Pressable {...useSiteLink(path, { onPress })} justifyContent="center" minHeight="44px">
    <Text color={color}>{label}</Text>
  </Pressable>
);
