import type { ReactNode } from "react";
import { Stage } from "../../../../../gallery/stage";
import { VStack } from "../elements/stack";

/** A full screen for one example of the gallery. */
export function GalleryStage({ children }: { children: ReactNode }) {
  return (
    <Stage isScreen>
      <VStack alignItems="flex-start" flex={1} p={4} space={4}>
        {children}
      </VStack>
    </Stage>
  );
}
