import { type ReactNode, useEffect, useRef, useState } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { FormScrollView } from "vornix/widgets/scrollers/form-scroll-view";
import { ScrollTargets, useScrollTargets } from "vornix/widgets/scrollers/scroll-targets";
import { useReservation } from "../../use-reservation";
import { placeOfProblem } from "./place-of-problem";

interface ReserveScrollViewProps {
  /** What the page shows first, before it moves on to the form. */
  top: ReactNode;
  /** Stays in sight above the rest. */
  tabs?: ReactNode;
  children: ReactNode;
  /** `reserve` sends the form, or brings into sight what is still wrong with it. */
  drawFooter: (reserve: () => void) => ReactNode;
}

/** The page around the form. */
export function ReserveScrollView({ top, tabs, children, drawFooter }: ReserveScrollViewProps) {
  const reservation = useReservation();
  const scroller = useRef<NativeScrollView>(null);
  const targets = useScrollTargets(scroller);
  const [height, setHeight] = useState(0);
  const [topHeight, setTopHeight] = useState(0);
  useEffect(() => {
    if (topHeight) scroller.current?.scrollTo({ animated: true, y: topHeight });
  }, [topHeight]);
  async function reserve() {
    const { reservationModel: model } = reservation;
    if (!model.restDetails) {
      model.isChangeLocationModalOpen = true;
      return;
    }
    const problem = await reservation.handleReservation();
    const place = problem === null ? undefined : placeOfProblem(reservation);
    if (place) targets.scrollTo(place);
  }
  return (
    <FormScrollView
      // Where the form is shorter than the screen, the page has to scroll as far all the same.
      contentContainerStyle={{ minHeight: height + topHeight }}
      footer={drawFooter(() => inBackground(reserve()))}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      ref={scroller}
      stickyHeaderIndices={tabs ? [1] : undefined}
    >
      <Box onLayout={({ nativeEvent }) => setTopHeight(nativeEvent.layout.height)}>{top}</Box>
      {tabs}
      <ScrollTargets value={targets}>{children}</ScrollTargets>
    </FormScrollView>
  );
}
