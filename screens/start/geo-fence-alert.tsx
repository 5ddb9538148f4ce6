import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { Alert } from "vornix/ui/overlay/alert";
import { Overlay } from "vornix/ui/overlay/overlay";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** Shows that the region around the order's restaurant is being watched. Nothing opens it yet. */
export const GeoFenceAlert = observer(function GeoFenceAlert() {
  const { menuList } = useStore();
  const { top } = useInsets();
  const close = () => {
    if (menuList) menuList.showGeoFenceAlert = false;
  };
  return (
    <Overlay isBlocking={false} isOpen={Boolean(menuList?.showGeoFenceAlert)}>
      <Alert
        alignSelf="center"
        position="absolute"
        rounded="md"
        shadow={3}
        top={`${top + 12}px`}
        width="90%"
      >
        <Text flex={1}>GeoFence established</Text>
        <Pressable accessibilityLabel="Close" onPress={close}>
          <BrandIcon height={16} iconName="close" width={16} />
        </Pressable>
      </Alert>
    </Overlay>
  );
});
