import type { ReactNode } from "react";
import { Stage } from "../../../../../gallery/stage";
import { VStack } from "../elements/stack";

/** A screen of its own for one piece of the gallery. */
export function GalleryStage({ children }: { children: ReactNode }) {
  return (
    <Stage isScreen>
      <VStack alignItems="flex-start" flex={1} p={4} space={4}>
        {children}
      </VStack>
    </Stage>
  );
}
