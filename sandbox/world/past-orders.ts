import type { Guest } from "./guests";
import { dishId } from "./menu/catalogue";
import type { Order } from "./orders";
import { totalsOf } from "./pricing";
import type { Restaurant } from "./restaurants";
import type { World } from "./world";

const usuals: [dish: string, size: string, ...selectedIds: string[]][] = [
  ["caesar-salad", "regular", "dressing:caesar", "protein:grilled-chicken"],
  ["grilled-salmon", "regular", "first-side:rice-pilaf"],
  ["cheesecake", "regular", "sweet-top:strawberry-sauce"],
  ["iced-tea", "large", "ice:less"],
];

/** Adds two orders of the last weeks to a guest's order history. */
export function addPastOrders(world: World, guest: Guest, { brand, number }: Restaurant) {
  for (const [daysAgo, dishes] of [
    [19, usuals.slice(0, 2)],
    [5, usuals.slice(1)],
  ] as const) {
    const due = world.clock.now() - daysAgo * 86_400_000;
    const order: Order = {
      id: `o${world.nextId()}`,
      brand,
      guestId: guest.id,
      type: 0,
      restaurant: number,
      due,
      asap: false,
      hasBag: false,
      scheduled: false,
      lines: dishes.map(([dish, size, ...selectedIds]) => ({
        id: `ci${world.nextId()}`,
        productId: dishId(dish),
        skuId: `${dishId(dish)}/${size}`,
        selectedIds,
        quantity: 1,
        instructions: null,
        guestName: null,
        course: "DEFAULT_COURSE",
      })),
    };
    order.placed = {
      at: due - 3_600_000,
      token: `T${world.nextId()}${number}`.slice(0, 12),
      tip: 4,
      payments: [
        {
          amount: totalsOf(order).total / 100,
          tipAmount: 4,
          paymentMethod: "creditCard",
          creditCardType: "VISA",
          paymentCardToken: "4444333322221111",
        },
      ],
      request: {
        firstName: guest.firstName,
        lastName: guest.lastName,
        emailId: guest.login,
        phoneNumber: guest.phone?.phoneNumber,
      },
    };
    world.orders.set(order.id, order);
  }
}
