import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { SearchShell } from "../search/search-shell";

/** The heading of a picker with a map, in narrow windows. */
export const PickerHeading = observer(function PickerHeading() {
  const { isFromContactUsPage } = useMenuList().orderSettingsModel;
  return (
    <Text fontSize={17} fontWeight={600} lineHeight={23} pl={4} pr="56px" py={4} role="heading">
      {isFromContactUsPage ? "Select Location" : "Select Preferred Location"}
    </Text>
  );
});

/** Shown while the code of the picker's search loads. */
export const PickerOutline = observer(function PickerOutline() {
  const { appAttributes } = useStore().common;
  const isNarrow = useIsNarrow();
  return (
    <Box flex={1}>
      {isNarrow && <PickerHeading />}
      <SearchShell attributes={appAttributes} />
    </Box>
  );
});
