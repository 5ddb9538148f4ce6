import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { BrandImage } from "vornix/widgets/brand/brand-image";

/** The background of the account's pages: the brand's picture or a plain colour. */
export const AccountBackground = observer(function AccountBackground(props: BoxProps) {
  const { hideBGImageOnAccountScreens: isPlain } = useStore().user.userProfileModel;
  return (
    <Box bg="myAccountBgColor" {...props}>
      {isPlain ? null : (
        <>
          <BrandImage alt="" fileName="ma-bg" height="100%" resizeMode="cover" width="100%" />
          <Box
            bg="myAccountBgImageOverlay"
            bottom={0}
            left={0}
            position="absolute"
            right={0}
            top={0}
          />
        </>
      )}
    </Box>
  );
});
