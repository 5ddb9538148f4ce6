import { accountRequests } from "./account";
import { orderingRequests } from "./ordering";
import { paymentRequests } from "./payment";
import type { Row } from "./rows";
import { visitRequests } from "./visits";

export const everyRequest: Row[] = [
  ...accountRequests,
  ...orderingRequests,
  ...paymentRequests,
  ...visitRequests,
];
