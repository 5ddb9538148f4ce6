import { type ReactNode, useEffect, useRef, useState } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { FormScrollView } from "vornix/widgets/scrollers/form-scroll-view";
import { ScrollTargets, useScrollTargets } from "vornix/widgets/scrollers/scroll-targets";
import { useReservation } from "../../use-reservation";
import { placeOfProblem } from "./place-of-problem";

interface ReserveScrollViewProps {
  /** The top of the page. When the page opens, it scrolls past this part. */
  top: ReactNode;
  /** Stays visible while the page scrolls. */
  tabs?: ReactNode;
  children: ReactNode;
  /** `reserve` sends the form, or shows the first problem. */
  drawFooter: (reserve: () => void) => ReactNode;
}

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
      // Makes even a short page scroll far enough to hide `top`.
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
