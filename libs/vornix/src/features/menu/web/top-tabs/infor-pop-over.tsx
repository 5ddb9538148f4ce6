import { type ReactElement, type Ref, useEffect } from "react";
import type { View } from "react-native";
import { useLatest } from "vornix/ui/elements/use-latest";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import { InfoTooltip } from "../../browse/guest-picks/guest-popover";

/** The milliseconds after which the popover closes by itself. */
const readingTime = 7_500;

interface InforPopOverProps {
  isOpen: boolean;
  close: () => void;
  /** Renders the element to which the popover points. */
  triggerContent: (ref: Ref<View>) => ReactElement;
}

/** A popover that explains the guest picks, and closes after some seconds. */
export function InforPopOver({ isOpen, close, triggerContent }: InforPopOverProps) {
  const latestClose = useLatest(close);
  useEffect(() => {
    if (!isOpen) return;
    const end = new AbortController();
    const leave = () => latestClose.current();
    const timer = setTimeout(leave, readingTime);
    // The page can't scroll while the popover is open, so close it when the guest tries to scroll.
    for (const move of ["wheel", "touchmove"])
      addEventListener(move, leave, { signal: end.signal });
    return () => {
      clearTimeout(timer);
      end.abort();
    };
  }, [isOpen, latestClose]);
  return (
    <Popover hasArrow isOpen={isOpen} onClose={close} trigger={({ ref }) => triggerContent(ref)}>
      <PopoverContent accessibilityLabel="Picked for you" overflow="hidden">
        <InfoTooltip />
      </PopoverContent>
    </Popover>
  );
}
