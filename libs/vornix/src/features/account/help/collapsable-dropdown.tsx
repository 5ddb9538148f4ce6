import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Collapse } from "vornix/ui/elements/collapse";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TryAgain } from "vornix/widgets/small/try-again";

export type SettingType = "faq" | "privacy" | "legal";

interface Entry {
  name: string;
  content: string;
}

/** The time between the press on an entry and the scroll to it, in milliseconds. */
const scrollDelay = 200;

/** The FAQs or a legal notice of the brand, in sections that expand. */
export const CollapsableDropdown = observer(function CollapsableDropdown(props: {
  settingType: SettingType;
}) {
  const { settingType } = props;
  const { entries, load } = useEntries(settingType);
  const { bottom } = useInsets();
  const [open, setOpen] = useState<number[]>(settingType === "privacy" ? [0] : []);
  const scroller = useRef<NativeScrollView>(null);
  const positions = useRef<number[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function toggle(index: number) {
    setOpen(open.includes(index) ? open.filter((other) => other !== index) : [...open, index]);
    clearTimeout(timer.current);
    timer.current = setTimeout(
      () => scroller.current?.scrollTo({ y: positions.current[index], animated: true }),
      scrollDelay,
    );
  }

  if (entries === "loading") {
    return (
      <Center flex={1}>
        <Spinner size="lg" />
      </Center>
    );
  }
  if (!entries) {
    return (
      <TryAgain
        onTryAgain={load}
        text="Please check your connection and try again."
        title="This page could not be loaded"
      />
    );
  }
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom + 24 }} flex={1} ref={scroller}>
      {entries.map(({ name, content }, index) => (
        <Box
          key={name}
          onLayout={({ nativeEvent }) => {
            positions.current[index] = nativeEvent.layout.y;
          }}
        >
          <EntryLine isOpen={open.includes(index)} name={name} onPress={() => toggle(index)} />
          <Divider bg="themeSectionSeparator" />
          <Collapse isOpen={open.includes(index)}>
            <Box bg="collapsableDropdownItemBgColor" px={5} py={3}>
              <HtmlComp baseStyle={words} innerHtml={content} />
            </Box>
          </Collapse>
        </Box>
      ))}
    </ScrollView>
  );
});

const words = { color: "role.body", fontSize: 15, fontWeight: 400, lineHeight: 22 } as const;

interface EntryLineProps {
  name: string;
  isOpen: boolean;
  onPress: () => void;
}

const EntryLine = ({ name, isOpen, onPress }: EntryLineProps) => (
  <Pressable
    _pressed={{ opacity: 0.6 }}
    accessibilityRole="button"
    aria-expanded={isOpen}
    alignItems="center"
    flexDirection="row"
    minH="56px"
    onPress={onPress}
    px={5}
    py={3}
  >
    <Text
      color="role.text"
      flex={1}
      fontFamily="headingSecondary"
      fontSize={18}
      fontWeight={300}
      lineHeight={24}
      mr={4}
    >
      {name}
    </Text>
    <Box style={isOpen && { transform: [{ rotateX: "180deg" }] }}>
      <BrandIcon alt="" height={15} iconName="drop-down-icon" width={15} />
    </Box>
  </Pressable>
);

/** Loads the sections. `entries` is undefined if that has failed. */
function useEntries(settingType: SettingType) {
  const { user } = useStore();
  const [entries, setEntries] = useState<Entry[] | "loading" | undefined>("loading");
  const [attempt, setAttempt] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt loads again
  useEffect(() => {
    let isCurrent = true;
    void handle(user.getSettingsData(settingType)).then(([, page]) => {
      const content = page as { mainContent?: Entry[] } | null | undefined;
      if (isCurrent) setEntries(content ? (content.mainContent ?? []) : undefined);
    });
    return () => {
      isCurrent = false;
    };
  }, [attempt, settingType, user]);
  const load = () => {
    setEntries("loading");
    setAttempt(attempt + 1);
  };
  return { entries, load };
}
