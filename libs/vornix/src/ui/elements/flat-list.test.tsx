// @vitest-environment jsdom
import { cleanup, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
import { FlatList } from "./flat-list";

afterEach(cleanup);

const soup = { id: "soup" };
const salad = { id: "salad" };

test("an item renders again only if it, `extraData` or `renderItem` has changed", () => {
  const draw = (mark: string) =>
    vi.fn(({ item }: { item: { id: string } }) => <Text>{`${item.id} ${mark}`}</Text>);
  const list = (data: { id: string }[], renderItem: ReturnType<typeof draw>, extraData = 0) => (
    <FlatList
      data={data}
      extraData={extraData}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
    />
  );
  const renderItem = draw("of the day");
  const { rerender } = render(list([soup], renderItem));
  const drawn = () => renderItem.mock.calls.splice(0).map(([{ item }]) => item.id);
  expect(drawn()).toEqual(["soup"]);
  rerender(list([soup, salad], renderItem));
  expect(drawn()).toEqual(["salad"]);
  rerender(list([soup, salad], renderItem, 1));
  expect(drawn()).toEqual(["soup", "salad"]);
  rerender(list([soup, salad], draw("sold out")));
  expect(screen.getAllByText(/sold out/)).toHaveLength(2);
});

test("the content is a block, unless its styles or direction need a flex container", () => {
  const displayOf = (props: object) => {
    render(
      <FlatList data={[soup]} renderItem={() => <Text>{soup.id}</Text>} testID="list" {...props} />,
    );
    const content = screen.getByTestId("list").firstElementChild as HTMLElement;
    const { display } = getComputedStyle(content);
    cleanup();
    return display;
  };
  expect(displayOf({})).toBe("block");
  expect(displayOf({ contentContainerStyle: { paddingBottom: 24 } })).toBe("block");
  expect(displayOf({ contentContainerStyle: [{ flexGrow: 1 }] })).toBe("flex");
  expect(displayOf({ horizontal: true })).toBe("flex");
});
