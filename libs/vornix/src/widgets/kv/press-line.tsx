/*
 * Draws a line with an icon that acts as a button for opening a dialog. With a value, the label
 * moves above the line as a small caption; without one, it fills the line like a placeholder. The
 * caption is hidden from screen readers because the button's accessible name already contains the
 * label, as in "Time, 18:30".
 */
import type { ReactNode, Ref } from "react";
import type { View } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { useFieldReading } from "vornix/ui/form/field-context";
import { KVText } from "./kv-text";

interface PressLineProps extends Pick<PressableProps, "borderColor" | "onLayout" | "onPress"> {
  ref?: Ref<View>;
  label: string;
  /**
   * Decides the layout even if `children` are given: while it is empty, they aren't rendered.
   */
  value?: string;
  /** Replaces the visible value. */
  children?: ReactNode;
  icon: ReactNode;
  "aria-expanded": boolean;
}

/** The focused field has no outline, because one would cross its label. */
const focused = {
  borderBottomWidth: 2,
  borderColor: "secondary.50",
  outlineStyle: "none",
} as const;

/** A field that looks like a text field, but opens a choice when pressed. */
export function PressLine({ label, value, children, icon, ...press }: PressLineProps) {
  // Spread before the line's own props, so that those win. The caller's props are spread last and
  // win over both.
  const reading = useFieldReading();
  return (
    <Box>
      {value ? (
        <KVText.Caption aria-hidden position="absolute" top="-10px">
          {label}
        </KVText.Caption>
      ) : null}
      <Pressable
        {...reading}
        _focusVisible={focused}
        accessibilityLabel={[label, value].filter(Boolean).join(", ")}
        alignItems="center"
        aria-haspopup="dialog"
        borderBottomWidth={1}
        direction="row"
        height="41px"
        justifyContent="space-between"
        role="button"
        {...press}
      >
        {value ? (
          (children ?? <KVText.TextMDark>{value}</KVText.TextMDark>)
        ) : (
          <KVText.TextMLight flexShrink={1}>{label}</KVText.TextMLight>
        )}
        {icon}
      </Pressable>
    </Box>
  );
}
