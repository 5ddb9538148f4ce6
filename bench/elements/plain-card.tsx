import { Pressable, StyleSheet, Text, View } from "react-native";

const ignore = () => {};

/** The dish of `KitCard`, made of plain elements with ready styles. */
export function PlainCard({ name, price }: { name: string; price: string }) {
  return (
    <Pressable onPress={ignore} style={styles.card}>
      <View style={styles.column}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <View style={styles.row}>
          <Text style={styles.price}>{price}</Text>
          <Text style={styles.calories}>540 cal</Text>
        </View>
      </View>
      <View style={styles.note}>
        <Text style={styles.noteText}>Gluten free</Text>
      </View>
      <Pressable accessibilityRole="button" onPress={ignore} style={styles.button}>
        <Text style={styles.label}>ADD</Text>
      </Pressable>
    </Pressable>
  );
}

const medium = { fontFamily: "pq_brotherextrabold", color: "#18181B" };
const styles = StyleSheet.create({
  card: {
    backgroundColor: "#FFFFFF",
    borderRadius: 12,
    margin: 4,
    padding: 12,
    shadowColor: "#000",
    shadowOffset: { width: 0, height: 6 },
    shadowOpacity: 0.15,
    shadowRadius: 16,
  },
  column: { columnGap: 4, flex: 1, rowGap: 4 },
  name: { ...medium, fontSize: 14 },
  row: { alignItems: "center", flexDirection: "row" },
  price: { ...medium, fontSize: 12, paddingRight: 4 },
  calories: { color: "#606060", fontFamily: "pq_brotherlight", fontSize: 12, paddingLeft: 4 },
  note: { alignItems: "center", marginTop: 8 },
  noteText: { color: "#020001", fontFamily: "pq_brothermedium", fontSize: 12 },
  button: {
    alignItems: "center",
    backgroundColor: "#A2402A",
    borderRadius: 4,
    flexDirection: "row",
    justifyContent: "center",
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  label: { ...medium, color: "#FFFFFF", fontSize: 12, textAlign: "center" },
});
