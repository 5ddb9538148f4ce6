import { useState } from "react";
import { Path } from "react-native-svg";
import { Stage } from "../../../../../gallery/stage";
import { Box } from "./box";
import { Button } from "./button";
import { Center } from "./center";
import { Collapse } from "./collapse";
import { Divider } from "./divider";
import { FlatList } from "./flat-list";
import { Icon } from "./icon";
import { Image } from "./image";
import { Pressable } from "./pressable";
import { Progress } from "./progress";
import { SectionList } from "./section-list";
import { Skeleton } from "./skeleton";
import { Spinner } from "./spinner";
import { HStack, VStack } from "./stack";
import { Text } from "./text";

const variants = ["solid", "outline", "ghost", "link", "unstyled"] as const;
const words = { add: "ADD", disabled: "disabled", gradient: "Gradient" };
const sizes = ["xs", "sm", "md", "lg"];
const soup =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 10 10'%3E%3Ccircle cx='5' cy='5' r='5' fill='%23A2402A'/%3E%3C/svg%3E";

function Folding() {
  const [isOpen, setIsOpen] = useState(false);
  const label = isOpen ? "Fold" : "Unfold";
  return (
    <VStack>
      <Button onPress={() => setIsOpen(!isOpen)} size="sm" variant="outline">
        {label}
      </Button>
      <Collapse isOpen={isOpen}>
        <Text p={3}>Croutons, cheese and a slice of bread</Text>
      </Collapse>
    </VStack>
  );
}

export function Elements() {
  return (
    <Stage>
      <VStack space={4}>
        <HStack flexWrap="wrap" space={2}>
          {variants.map((variant) => (
            <Button key={variant} onPress={() => {}} variant={variant}>
              {variant}
            </Button>
          ))}
        </HStack>
        <HStack alignItems="center" space={2}>
          {sizes.map((size) => (
            <Button key={size} onPress={() => {}} size={size}>
              {size}
            </Button>
          ))}
          <Button isDisabled onPress={() => {}}>
            {words.disabled}
          </Button>
        </HStack>
        <Pressable
          _pressed={{ bg: "gray.100" }}
          bg="white"
          onPress={() => {}}
          p={4}
          rounded="lg"
          shadow={11}
        >
          <HStack alignItems="center" space={3}>
            <Image alt="Soup" boxSize={12} rounded="full" source={{ uri: soup }} />
            <VStack flex={1}>
              <Text fontFamily="heading" fontSize="lg" fontWeight="bold">
                Soup of the day
              </Text>
              <Text color="themeGrey" noOfLines={1}>
                With <Text fontWeight="bold">croutons</Text> and a line that is too long for it
              </Text>
            </VStack>
            <Button onPress={() => {}} size="sm">
              {words.add}
            </Button>
          </HStack>
        </Pressable>
        <Center
          bg={{
            linearGradient: { colors: ["primary.100", "primary.50"], start: [0, 0], end: [1, 0] },
          }}
          h={16}
          rounded="md"
          _text={{ color: "white" }}
        >
          {words.gradient}
        </Center>
        <Divider />
        <HStack alignItems="center" h={8} space={4}>
          <Spinner />
          <Spinner size="lg" />
          <Divider orientation="vertical" />
          <Icon color="secondary.300">
            <Path d="M5 12.5l4.5 4.5L19 7.5" fill="none" stroke="currentColor" strokeWidth={2} />
          </Icon>
          <Box flex={1}>
            <Progress value={40} />
          </Box>
        </HStack>
        <HStack space={3}>
          <Skeleton boxSize={12} rounded="full" />
          <VStack flex={1} space={2}>
            <Skeleton h={4} rounded="sm" />
            <Skeleton h={4} rounded="sm" w="60%" />
          </VStack>
        </HStack>
        <Folding />
      </VStack>
    </Stage>
  );
}

const dishes = ["Soup", "Salad", "Bread"];

export function Lists() {
  return (
    <Stage>
      <FlatList
        columnWrapperStyle={{ gap: 8 }}
        data={dishes}
        keyExtractor={String}
        numColumns={2}
        renderItem={({ item }) => (
          <Text bg="gray.100" flex={1} p={2}>
            {item}
          </Text>
        )}
      />
      <SectionList
        bg="gray.50"
        keyExtractor={String}
        maxH={32}
        renderItem={({ item }) => <Text p={2}>{item}</Text>}
        renderSectionHeader={({ section }) => <Text fontWeight="bold">{section.title}</Text>}
        sections={[
          { title: "Lunch", data: dishes },
          { title: "Dinner", data: dishes },
        ]}
      />
    </Stage>
  );
}
