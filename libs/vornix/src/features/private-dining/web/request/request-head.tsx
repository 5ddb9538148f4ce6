/*
 * Draws the page's heading and a row of step tabs from plain props. It reads no store, so both the
 * live page and its shell can use it. `RequestHead` adds the number and the title to each tab, and
 * `TabItem` draws the rest from its flags.
 */
import type { PrivateDiningRequestFormTabs as Step } from "vornix/foundation/restaurant-constants";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, Stack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { stepTitle } from "./step-title";

interface RequestHeadProps {
  /**
   * The caller leaves out the index and the title, since both are derived here from the tab's
   * position and its step.
   */
  tabs: (Omit<TabItemProps, "index" | "title"> & { step: Step })[];
}

/** The page's title, and the tabs of its steps. */
export const RequestHead = ({ tabs }: RequestHeadProps) => (
  <Box variant="pd_requestForm_Tabs_Container">
    <Text aria-level={1} role="heading" variant="pd_requestFlow_form_title">
      {t("title.private_dining.request_flow.form.title", "Make a Private Dining Request")}
    </Text>
    <HStack justifyContent="space-evenly" role="tablist">
      {tabs.map(({ step, ...tab }, index) => (
        <TabItem key={step} {...tab} index={index + 1} title={stepTitle(step)} />
      ))}
    </HStack>
  </Box>
);

interface TabItemProps {
  /**
   * Counts from 1: the tab at position 0 shows "1". A completed step shows a check mark instead.
   */
  index: number;
  title: string;
  /**
   * Independent of `isCompleted`: a guest can return to a completed step, which is then both.
   */
  isActive: boolean;
  isCompleted: boolean;
  /** Whether the guest can open the step. */
  enableForm: boolean;
  /**
   * Left out by the shell, whose tabs only have to look right.
   */
  onPress?: () => void;
}

function TabItem({ index, title, isActive, isCompleted, enableForm, onPress }: TabItemProps) {
  const isNarrow = useIsNarrow();
  // Handed to the themed parts, so that their variants can style the circle, the number, the title
  // and the line below alike.
  const state = { isActive, isCompleted };
  return (
    <Pressable
      alignItems="center"
      aria-selected={isActive}
      cursor={enableForm ? "pointer" : "not-allowed"}
      flex={1}
      isDisabled={!enableForm}
      onPress={onPress}
      role="tab"
    >
      <Stack alignItems="center" direction={{ base: "column", md: "row" }} space={2}>
        {isCompleted ? (
          <BrandIcon
            alt="form-completed"
            height={isNarrow ? 20 : 32}
            iconName={isNarrow ? "pd-form-complete-mark-mobile" : "pd-form-complete-mark"}
            width={isNarrow ? 20 : 32}
          />
        ) : (
          <Box variant="pd_requestFlow_form_tabBG" {...state}>
            <Text variant="pd_requestFlow_form_tabIndex" {...state}>
              {String(index)}
            </Text>
          </Box>
        )}
        <Text textAlign="center" variant="pd_requestFlow_form_tabTitle" {...state}>
          {title}
        </Text>
      </Stack>
      <Box variant="pd_requestFlow_form_tabActiveBorder" {...state} />
    </Pressable>
  );
}
