import * as account from "./account";
import * as checkout from "./checkout";
import * as delivery from "./delivery";
import * as eclub from "./eclub";
import * as entertainment from "./entertainment";
import * as help from "./help";
import * as locations from "./locations";
import * as menu from "./menu";
import * as orders from "./orders";
import * as privateDining from "./private-dining";
import * as reservations from "./reservations";
import type { Routes } from "./route";
import * as waitlist from "./waitlist";
import * as welcome from "./welcome";

export const features: { routes: Routes }[] = [
  welcome,
  menu,
  locations,
  delivery,
  checkout,
  orders,
  waitlist,
  reservations,
  privateDining,
  account,
  eclub,
  help,
  entertainment,
];
