import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { PlatformImage } from "vornix/widgets/media/platform-image";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { BackToMenu } from "./dish/back-to-menu";
import { firstDishHeight, firstDishId } from "./dish/prerendered-image";
import { HeadShell, type ShellProps } from "./head-shell";

interface DishShellProps extends ShellProps {
  dishPicture?: string;
}

/** Stands in for a dish's page while it loads. Renders without stores. */
export function DishShell({ dishPicture, ...known }: DishShellProps) {
  const isNarrow = useIsNarrow();
  return (
    <Box flex={1}>
      <HeadShell {...known} hasTabs={false} />
      {isNarrow && <BackToMenu href="/menu" />}
      {isNarrow && (
        <Box bg="role.section" height={`${firstDishHeight}px`}>
          {dishPicture ? (
            <PlatformImage
              alt=""
              imageUri={dishPicture}
              resizeMode="cover"
              style={{ height: firstDishHeight, width: "100%" }}
            />
          ) : (
            <Box nativeID={firstDishId} />
          )}
        </Box>
      )}
      <LoadingSpinner />
    </Box>
  );
}
