import { useEffect, useState } from "react";
import { t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";
import { useLatest } from "vornix/ui/elements/use-latest";
import type { VariantName } from "vornix/ui/style/style-types";

interface TimeCounterProps {
  /** Called each time the countdown has ended. */
  handler?: () => void;
  /** The countdown's length in seconds. */
  countThreshold: number;
  loading?: boolean;
  stopCounter?: boolean;
  textVariant?: VariantName;
}

/** A countdown that starts again whenever it has ended. */
export function TimeCounter(props: TimeCounterProps) {
  const { countThreshold, loading, stopCounter = false, textVariant } = props;
  const [count, setCount] = useState(countThreshold);
  const handler = useLatest(props.handler);
  useEffect(() => {
    if (stopCounter) return;
    const timer = setTimeout(() => {
      if (count > 1) return setCount(count - 1);
      setCount(countThreshold);
      handler.current?.();
    }, 1000);
    return () => clearTimeout(timer);
  }, [count, countThreshold, stopCounter, handler]);
  if (stopCounter || loading) return null;
  const unit = count > 1 ? "seconds" : "second";
  return (
    <Text variant={textVariant}>
      {t("text.common.time.counter.messgae", `Refreshing in ${count} ${unit}`, [count, unit])}
    </Text>
  );
}
