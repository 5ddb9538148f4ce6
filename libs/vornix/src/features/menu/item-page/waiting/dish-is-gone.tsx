import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";

/** Shown instead of a dish that couldn't be loaded. */
export function DishIsGone({ menuId }: { menuId?: string }) {
  const { platformUtil } = useStore();
  const menuList = useMenuList();
  return (
    <Box alignItems="center" pb={10} space={4}>
      <BrandImage
        alt=""
        fileName="menu-item-details-top-image"
        height="245px"
        resizeMode="cover"
        width="100%"
      />
      <Text variant="title" fontSize="2xl" px={5} role="heading" textAlign="center">
        We can't show this dish
      </Text>
      <Text color="role.muted" px={8} textAlign="center">
        It may have left the menu, or the connection was lost.
      </Text>
      <Button onPress={() => platformUtil.navigateToRoute("/menu")} width="240px">
        Back to the menu
      </Button>
      {menuId ? (
        <Pressable
          justifyContent="center"
          minHeight="44px"
          onPress={() => inBackground(menuList.loadMenuDetail(menuId))}
          px={4}
        >
          <Text color="secondary.300" fontWeight={600}>
            Try again
          </Text>
        </Pressable>
      ) : null}
    </Box>
  );
}
